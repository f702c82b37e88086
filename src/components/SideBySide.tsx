import type { ReactElement, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useIsWide } from '@/components/useIsWide';
import { useOrientationChange } from '@/core/hooks';

interface SideBySideProps {
  /** A calendar or summary. It gets its width where it stands beside the list. */
  renderHead: (width?: number) => ReactElement;
  /** The list; what it gets is its header. */
  children: (head?: ReactElement) => ReactNode;
}

const MARGIN = 16;

/** A list and what it belongs to: above the rows, or at their left where there is room for two columns. */
export function SideBySide({ renderHead, children }: SideBySideProps) {
  const isWide = useIsWide();
  const window = useOrientationChange();
  if (!isWide) return <View style={styles.fill}>{children(renderHead())}</View>;
  const width = (window.width - 3 * MARGIN) / 2;
  return (
    <View style={styles.columns}>
      <ScrollView
        contentContainerStyle={styles.headContent}
        showsVerticalScrollIndicator={false}
        style={[styles.head, { width }]}
      >
        {renderHead(width)}
      </ScrollView>
      <View style={styles.fill}>{children()}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // The rows bring the rest of their margins.
  columns: { flex: 1, flexDirection: 'row', gap: 4, paddingRight: 4 },
  head: { flexGrow: 0, flexShrink: 0, marginLeft: MARGIN },
  headContent: { paddingTop: MARGIN },
});
