import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

interface DayAttendRowProps {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Two things at the two ends of a row. */
export const DayAttendRow = ({ style, children }: DayAttendRowProps) => (
  <View style={[styles.row, style]}>{children}</View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    width: '100%',
    minHeight: 44,
    paddingRight: 15,
  },
});
