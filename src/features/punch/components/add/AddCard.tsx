import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { mergeStyleSheet, useResponsiveStyles } from '@/features/station';
import { kioskCard } from '../kiosk/kioskCard';

/** As high as its content, and scrolled where the window is lower. */
export function AddCard({ children }: { children: ReactNode }) {
  const styles = useResponsiveStyles({ normal, large });
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={[kioskCard, styles.card]}>{children}</View>
    </ScrollView>
  );
}

const normal = StyleSheet.create({
  content: { flexGrow: 1, alignItems: 'center', padding: 16 },
  card: {
    alignItems: 'center',
    width: '100%',
    maxWidth: 640,
    paddingHorizontal: 16,
    paddingVertical: 24,
  },
});
const large = mergeStyleSheet([
  normal,
  {
    content: { paddingVertical: 32 },
    card: { justifyContent: 'center', minHeight: 640, paddingVertical: 28 },
  },
]);
