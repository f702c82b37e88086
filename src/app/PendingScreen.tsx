import { useRoute } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { Icon } from '@/components/Icon';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';
import { menuItemList } from '@/features/home';
import { AppLang, useLang } from '@/i18n';

/** Says plainly that a feature does not exist yet. */
export function PendingScreen() {
  const { name } = useRoute();
  const menu = menuItemList.find(({ key }) => key === name);
  const message =
    useLang() === AppLang.JP
      ? 'この機能はまだご利用いただけません。'
      : 'This feature is not there yet.';
  return (
    <SafeAreaView>
      <ScreenHeader title={menu?.name} />
      <View style={styles.body}>
        <Icon name="zt-making" size={48} color={colors.icon.disabled} />
        <Text style={styles.message}>{message}</Text>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  message: { color: colors.text.secondary, fontSize: font.size.l, textAlign: 'center' },
});
