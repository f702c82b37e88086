import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';

interface TemplateSelectItemProps {
  text: string;
  /** Stands before the text. */
  code?: string;
  isTicked: boolean;
  onPress: () => void;
  /** Leads to what can be changed. */
  onGotoDetail?: () => void;
}

/** A text that can be chosen. */
export function TemplateSelectItem({
  text,
  code,
  isTicked,
  onPress,
  onGotoDetail,
}: TemplateSelectItemProps) {
  const translate = useTranslate();
  return (
    <View style={styles.row}>
      <Pressable
        accessibilityLabel={code ? `${code} ${text}` : text}
        accessibilityRole="checkbox"
        aria-checked={isTicked}
        onPress={onPress}
        style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
      >
        <Icon
          color={isTicked ? colors.ui.primary : colors.icon.secondary}
          name={isTicked ? 'zt-confirm' : 'zt-unconfirmed1'}
          size={font.size.xxl}
        />
        {!!code && <Text style={styles.code}>{code}</Text>}
        <Text style={styles.text}>{text}</Text>
      </Pressable>
      {onGotoDetail && (
        <Icon
          accessibilityLabel={`${translate(i18nKeys.QK_EDIT)} ${code ?? ''}`}
          name="zt-details"
          onPress={onGotoDetail}
          size={24}
          style={styles.detail}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderBottomWidth: 1,
    borderBottomColor: colors.line.secondary,
    backgroundColor: colors.background.primary,
  },
  choice: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    minHeight: 50,
    paddingHorizontal: 15,
    paddingVertical: 12,
  },
  pressed: { backgroundColor: colors.background.blueItem },
  code: { color: colors.text.third, fontVariant: ['tabular-nums'] },
  text: { flex: 1, lineHeight: font.size.m * 1.6 },
  detail: { width: 48 },
});
