import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Text } from '@/components/Text';
import { colors, font } from '@/components/tokens';

interface RowItemProps {
  style?: StyleProp<ViewStyle>;
  /** The label, then the value. */
  children: ReactNode;
}

export const RowItem = ({ style, children }: RowItemProps) => (
  <View style={[styles.row, style]}>{children}</View>
);

/** What a row or a block is about: a text key. */
export const RowLabel = ({ children }: { children: string }) => (
  <Text style={styles.label}>{children}</Text>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 15,
    minHeight: 46,
    marginLeft: 15,
    paddingRight: 15,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colors.line.secondary,
  },
  label: { flexShrink: 0, color: colors.text.secondary, lineHeight: font.size.m * 1.6 },
});
