import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/tokens';

interface PageDotsProps {
  count: number;
  active: number;
}

export const PageDots = ({ count, active }: PageDotsProps) => (
  <View style={styles.row} aria-hidden>
    {Array.from({ length: count }, (_, index) => (
      <View key={index} style={[styles.dot, index === active && styles.active]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: 8, paddingBottom: 16 },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: '#B0D4F6' },
  active: { backgroundColor: colors.ui.primary },
});
