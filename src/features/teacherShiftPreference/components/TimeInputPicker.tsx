import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { formatTimeRange } from '@/core/texts';
import { i18nKeys, useTranslate } from '@/i18n';
import { isTimeReversed } from '../batch';

interface TimeInputPickerProps {
  startTime?: string;
  endTime?: string;
  /** Whether it looks like a field that can be changed. */
  isEditable?: boolean;
  onPress: () => void;
}

/** The field of a working time; an end before the start is marked. */
export function TimeInputPicker({
  startTime,
  endTime,
  isEditable = true,
  onPress,
}: TimeInputPickerProps) {
  const translate = useTranslate();
  const isReversed = isTimeReversed({ startTime, endTime });
  const text = startTime && endTime ? formatTimeRange(startTime, endTime, false) : '--:-- ~ --:--';
  return (
    <View style={styles.texts}>
      <Text style={styles.title}>{i18nKeys.TEACHER_PREFERENCE_TIME_TITLE}</Text>
      <Pressable
        accessibilityLabel={`${translate(i18nKeys.TEACHER_PREFERENCE_TIME_TITLE)} ${text}`}
        accessibilityRole="button"
        disabled={!isEditable}
        onPress={onPress}
        style={({ pressed }) => [
          styles.field,
          isEditable ? styles.editable : styles.fixed,
          isReversed && styles.reversed,
          pressed && styles.pressed,
        ]}
      >
        <Text style={[styles.time, isReversed && styles.reversedTime]}>{text}</Text>
        {isEditable && <Icon color={colors.icon.primary} name="zt-edit2" size={font.size.l} />}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  texts: { gap: 8 },
  title: { color: colors.text.secondary },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: colors.line.primary,
    borderRadius: 4,
  },
  editable: { backgroundColor: colors.background.primary },
  fixed: { backgroundColor: colors.background.secondary },
  reversed: { borderColor: colors.text.error },
  pressed: { opacity: 0.6 },
  time: { flexShrink: 1, fontSize: font.size.l },
  reversedTime: { color: colors.text.error },
});
