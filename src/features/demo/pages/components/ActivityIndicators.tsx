import { StyleSheet } from 'react-native';
import { ActivityIndicator } from '@/components/ActivityIndicator';
import { colors } from '@/components/tokens';
import { DemoPage } from '../../components/DemoPage';
import { DemoSection } from '../../components/DemoSection';

export function ActivityIndicators() {
  return (
    <DemoPage title="ActivityIndicator" isScrolling={false}>
      <DemoSection style={styles.row}>
        <ActivityIndicator />
        <ActivityIndicator size="large" />
        <ActivityIndicator color={colors.ui.primary} />
        <ActivityIndicator color={colors.ui.primary} size="large" />
      </DemoSection>
      <DemoSection style={styles.row}>
        <ActivityIndicator color={colors.text.success} />
        <ActivityIndicator color={colors.text.success} size="large" />
        <ActivityIndicator color={colors.text.error} />
        <ActivityIndicator color={colors.text.error} size="large" />
      </DemoSection>
    </DemoPage>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-around' },
});
