import { Pressable, StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys, useTranslate } from '@/i18n';

export function Header({ onClose }: { onClose: () => void }) {
  const translate = useTranslate();
  return (
    <View style={styles.bar}>
      <Text accessibilityRole="header" style={styles.title}>
        {i18nKeys.FACE_REGISTER_TITLE}
      </Text>
      <Pressable
        accessibilityLabel={translate(i18nKeys.QK_CLOSE)}
        accessibilityRole="button"
        hitSlop={13}
        onPress={onClose}
      >
        <Icon color={colors.icon.inverse} name="refuse" size={font.size.xl} />
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 60,
    paddingHorizontal: 16,
    backgroundColor: colors.background.primaryBlue,
  },
  title: { color: colors.text.inverse, fontSize: font.size.xl, fontWeight: font.weight.bold },
});
