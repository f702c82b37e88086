import type { ComponentProps } from 'react';
import { View, type ViewStyle } from 'react-native';

interface CellProps extends ComponentProps<typeof View> {
  index: number;
}

/**
 * Recycled rows stand in the page in any order, and the tab key and screen readers follow it. This
 * tells them the right one; `webLook.css` has the other half.
 */
export function Cell({ index, style, ...props }: CellProps) {
  const place: ViewStyle & { readingOrder: string } = { readingOrder: String(index) };
  return <View {...props} style={[style, place]} />;
}
