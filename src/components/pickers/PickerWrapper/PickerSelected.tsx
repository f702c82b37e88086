import {
  Pressable,
  StyleSheet,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors } from '@/components/tokens';
import { useTranslate } from '@/i18n';

export interface PickerSelectedProps {
  text?: string;
  /** Names the field while it has no text. */
  accessibilityLabel?: string;
  onPress?: () => void;
  disabled?: boolean;
  textStyle?: StyleProp<TextStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
}

/** The field of a picker, which shows what has been chosen. */
export function PickerSelected({
  text,
  accessibilityLabel,
  onPress,
  disabled = false,
  textStyle,
  textContainerStyle,
}: PickerSelectedProps) {
  const translate = useTranslate();
  return (
    <Pressable
      accessibilityLabel={translate(text || accessibilityLabel)}
      accessibilityRole="button"
      disabled={disabled}
      hitSlop={5}
      onPress={onPress}
      style={({ pressed }) => [styles.field, pressed && styles.pressed, textContainerStyle]}
    >
      <Text numberOfLines={1} style={[styles.text, textStyle]}>
        {text}
      </Text>
      {!disabled && (
        <Icon color={colors.text.secondary} name="zp-caret-down" size={20} style={styles.caret} />
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    minWidth: '40%',
    maxWidth: '100%',
    height: 35,
  },
  pressed: { opacity: 0.6 },
  text: { flex: 1, minWidth: 0, textAlign: 'right' },
  caret: { marginLeft: 5 },
});
