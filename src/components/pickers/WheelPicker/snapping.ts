import type { ScrollViewProps, ViewStyle } from 'react-native';

export const getSnapping = (rowHeight: number): ScrollViewProps => ({
  snapToInterval: rowHeight,
  decelerationRate: 'fast',
});
export const rowStyle: ViewStyle = {};
