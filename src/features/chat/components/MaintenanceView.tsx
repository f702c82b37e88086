import { StyleSheet, View } from 'react-native';
import { Retry } from '@/components/LoadState';
import { Text } from '@/components/Text';
import { font } from '@/components/tokens';
import { i18nKeys } from '@/i18n';

interface MaintenanceViewProps {
  /** A text key. */
  message?: string;
  onRetry: () => void;
}

export const MaintenanceView = ({
  message = i18nKeys.QK_MAINTENANCE_MESSAGE,
  onRetry,
}: MaintenanceViewProps) => (
  <View style={styles.body}>
    <Text style={styles.message}>{message}</Text>
    <Retry containerStyle={styles.button} onRetry={onRetry} type="solid" />
  </View>
);

const styles = StyleSheet.create({
  body: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24, padding: 24 },
  message: { fontSize: font.size.m, lineHeight: 22, textAlign: 'center' },
  button: { minWidth: 140, minHeight: 44 },
});
