import { StyleSheet, View } from 'react-native';
import { FailureStrip } from '@/components/LoadState';

interface ReloadProps {
  queries: { error: unknown; isFetching: boolean; refetch: () => unknown }[];
}

/** Tells which parts of a screen did not load, and asks for them again. */
export function Reload({ queries }: ReloadProps) {
  const failed = queries.filter(({ error, isFetching }) => error !== null && !isFetching);
  const [first] = failed;
  if (!first) return null;
  return (
    <View style={styles.card}>
      <FailureStrip
        error={first.error}
        onRetry={() => failed.forEach(({ refetch }) => void refetch())}
      />
    </View>
  );
}

const styles = StyleSheet.create({ card: { borderRadius: 10, overflow: 'hidden' } });
