import { Component, type PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/Button';
import { SafeAreaView } from '@/components/SafeAreaView';
import { ScreenHeader } from '@/components/ScreenHeader';
import { Text } from '@/components/Text';
import { i18nKeys } from '@/i18n';
import { crashReports } from '@/platform/crashReports';

export class ScreenBoundary extends Component<PropsWithChildren, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError() {
    return { hasFailed: true };
  }

  override componentDidCatch(error: unknown) {
    crashReports.log(`screen failed: ${String(error)}`);
  }

  retry = () => this.setState({ hasFailed: false });

  override render() {
    if (!this.state.hasFailed) return this.props.children;
    return (
      <SafeAreaView>
        <ScreenHeader />
        <View style={styles.body}>
          <Text style={styles.message}>{i18nKeys.QK_SERVER_ERROR}</Text>
          <Button title={i18nKeys.QK_RELOAD} onPress={this.retry} />
        </View>
      </SafeAreaView>
    );
  }
}

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
  message: { textAlign: 'center' },
});
