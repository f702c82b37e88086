import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Retry } from '@/components/LoadState';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { Text } from '@/components/Text';
import { i18nKeys } from '@/i18n';

/** Takes the place of a screen that did not load or broke. */
export function FailedScreen({ onRetry }: { onRetry: () => void }) {
  const canGoBack = use(NavigationContext)?.canGoBack() ?? false;
  return (
    <SafeAreaView>
      {canGoBack ? <ScreenHeader /> : <ScreenHeader leftComponent={null} />}
      <View style={styles.body}>
        <Text style={styles.message}>{i18nKeys.QK_SERVER_ERROR}</Text>
        <Retry onRetry={onRetry} type="solid" />
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  message: { textAlign: 'center' },
});
