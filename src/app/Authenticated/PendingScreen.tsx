import { StyleSheet, View } from 'react-native';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { Text } from '@/components/Text';

/** Says plainly that a screen does not exist yet. */
export const PendingScreen = () => (
  <SafeAreaView>
    <ScreenHeader />
    <View style={styles.body}>
      <Text>この画面はまだありません。</Text>
    </View>
  </SafeAreaView>
);

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
