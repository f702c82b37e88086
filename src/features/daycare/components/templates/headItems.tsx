import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Switch } from '@/components/Switch';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';

/** Stands where there are no templates. */
export const TemplateEmptyItem = () => (
  <Text style={styles.empty}>{i18nKeys.QK_DATA_NOT_EXIST}</Text>
);

/** Heads the teacher's own templates, and leads to a new one. */
export const TemplateAddItem = ({ onPress }: { onPress: () => void }) => (
  <Pressable
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.head, pressed && styles.pressed]}
  >
    <Text style={styles.title}>{i18nKeys.DAYCARE_PERSONAL_TEMPLATE}</Text>
    <Icon color={colors.ui.primary} name="zp-add2" size={28} />
  </Pressable>
);

interface TemplateSwitchItemProps {
  switchValue: boolean;
  onChangeSwitchValue: (isShown: boolean) => void;
  /** Sets it off from the rows before it. */
  showTopBorder: boolean;
}

/** Heads those of the institution, and folds them away. */
export function TemplateSwitchItem({
  switchValue,
  onChangeSwitchValue,
  showTopBorder,
}: TemplateSwitchItemProps) {
  const translate = useTranslate();
  return (
    <View style={[styles.head, showTopBorder && styles.apart]}>
      <Text style={styles.title}>{i18nKeys.DAYCARE_COMMON_TEMPLATE}</Text>
      <Switch
        accessibilityLabel={translate(i18nKeys.DAYCARE_COMMON_TEMPLATE)}
        onValueChange={onChangeSwitchValue}
        value={switchValue}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 50,
    paddingHorizontal: 15,
    borderBottomWidth: 1,
    borderColor: colors.line.secondary,
    backgroundColor: colors.background.primary,
  },
  apart: { marginTop: 10, borderTopWidth: 1 },
  pressed: { backgroundColor: colors.background.blueItem },
  title: { fontWeight: font.weight.bold },
  empty: { paddingVertical: 16, color: colors.text.third, textAlign: 'center' },
});
