import { createContext, use, type ReactElement, type ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ViewStyle } from 'react-native';
import { useIsWide } from '@/components/useIsWide';
import { useOrientationChange } from '@/core/hooks';

const ColumnWidth = createContext<number | undefined>(undefined);

/** The width of the column that this stands in; nothing where there is only one. */
export const useColumnWidth = () => use(ColumnWidth);

interface SideBySideProps {
  /** A calendar or summary. */
  head: ReactElement;
  /** Draws the list, with these among its properties. */
  children: (list: {
    ListHeaderComponent?: ReactElement;
    contentContainerStyle: ViewStyle;
  }) => ReactNode;
}

const MARGIN = 16;

/** A list and what it belongs to: above the rows, or at their left where there is room for two columns. */
export function SideBySide({ head, children }: SideBySideProps) {
  const isWide = useIsWide();
  const window = useOrientationChange();
  if (!isWide) {
    const ListHeaderComponent = <View style={styles.above}>{head}</View>;
    return (
      <View style={styles.fill}>
        {children({ ListHeaderComponent, contentContainerStyle: styles.rows })}
      </View>
    );
  }
  const width = (window.width - 3 * MARGIN) / 2;
  return (
    <ColumnWidth value={width}>
      <View style={styles.columns}>
        <ScrollView
          contentContainerStyle={styles.headContent}
          showsVerticalScrollIndicator={false}
          style={[styles.head, { width }]}
        >
          <View style={styles.beside}>{head}</View>
        </ScrollView>
        <View style={styles.fill}>
          {children({ contentContainerStyle: { ...styles.rows, ...styles.headContent } })}
        </View>
      </View>
    </ColumnWidth>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  above: { marginBottom: 12 },
  // The last row brings the rest.
  rows: { paddingBottom: 4 },
  // The rows bring their own margins.
  columns: { flex: 1, flexDirection: 'row' },
  head: { flexGrow: 0, flexShrink: 0, marginLeft: MARGIN },
  headContent: { paddingTop: MARGIN },
  beside: { borderRadius: 10, overflow: 'hidden' },
});
