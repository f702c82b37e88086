import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { colors } from '@/components/tokens';

interface RowWrapperProps {
  containerStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The frame of every row of a record, whether it is read or written. */
export const RowWrapper = ({ containerStyle, children }: RowWrapperProps) => (
  <View style={[styles.row, containerStyle]}>{children}</View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 46,
    marginLeft: 15,
    paddingRight: 15,
    paddingVertical: 12,
    borderTopWidth: 1,
    borderTopColor: colors.line.primary,
    backgroundColor: colors.background.primary,
  },
});
