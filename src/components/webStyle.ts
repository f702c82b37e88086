import type { ViewProps, ViewStyle } from 'react-native';

/** With members that only the browser knows. */
export type WebStyle = ViewStyle & Record<string, unknown>;

/** What only the browser tells its screen readers. */
export type WebProps = ViewProps & Record<`aria-${string}`, unknown>;

/** Lets a list rest on whole pages. A swipe beyond the first would go back in the browser's history. */
export const snappingList: WebStyle = {
  scrollSnapType: 'x mandatory',
  overscrollBehaviorX: 'contain',
};
