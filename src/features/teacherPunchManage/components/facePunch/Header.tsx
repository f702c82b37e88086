import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

export const Header = () => (
  <View style={styles.bar}>
    <Text accessibilityRole="header" style={styles.title}>
      {i18nKeys.TEACHER_PUNCH_MANAGE_FACE_PUNCH}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    alignItems: 'center',
    paddingVertical: 12,
    backgroundColor: colors.background.primaryBlue,
  },
  title: { color: colors.text.inverse, fontSize: font.size.xl, fontWeight: font.weight.bold },
});
