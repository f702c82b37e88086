import { ScrollView, StyleSheet, View } from 'react-native';
import { useAlert } from '@/components/alerts';
import { HeaderOperation } from '@/components/Dropdown';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

export function HeaderOperations() {
  const alert = useAlert();
  const operations = (count: number) =>
    Array.from({ length: count }, (_, index) => ({
      label: `op ${index + 1}`,
      onPress: () => alert({ message: `执行操作 ${index + 1}` }),
    }));
  return (
    <SafeAreaView style={styles.screen}>
      <ScreenHeader title="HeaderOperations" />
      <ScrollView contentContainerStyle={styles.body}>
        {[0, 1, 2].map((count) => (
          <ScreenHeader
            key={count}
            title={`有 ${count}个操作`}
            rightComponent={<HeaderOperation config={operations(count)} />}
          />
        ))}
        <ScreenHeader title="loading" rightComponent={<HeaderOperation config={[]} isLoading />} />
        <View pointerEvents="none" style={styles.frame}>
          <Text style={styles.caption}>HeaderOperation 使用场景</Text>
        </View>
      </ScrollView>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.background.secondary },
  body: { gap: 10, paddingTop: 10, paddingBottom: 40 },
  frame: {
    position: 'absolute',
    top: 0,
    right: 10,
    bottom: 0,
    width: 100,
    justifyContent: 'flex-end',
    borderWidth: 2,
    borderColor: colors.ui.primaryRed,
  },
  caption: { fontSize: font.size.xs, textAlign: 'center', color: colors.ui.primaryRed },
});
