import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '@/components/tokens';

interface RowProps {
  /** True stacks what stands in the row; "auto" only lets it wrap. */
  vertical?: boolean | 'auto';
  hideBorder?: boolean;
  children?: ReactNode;
}

export const Row = ({ vertical = false, hideBorder = false, children }: RowProps) => (
  <View
    style={[
      styles.row,
      vertical === true && styles.vertical,
      vertical === 'auto' && styles.wrapping,
      hideBorder && styles.first,
    ]}
  >
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    columnGap: 12,
    width: '100%',
    minHeight: 46,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
  },
  vertical: {
    flexDirection: 'column',
    alignItems: 'flex-start',
    justifyContent: 'flex-start',
    rowGap: 6,
  },
  wrapping: { flexWrap: 'wrap', rowGap: 10 },
  first: { borderTopWidth: 0 },
});
