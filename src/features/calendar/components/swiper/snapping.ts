import type { ViewStyle } from 'react-native';

type WebStyle = ViewStyle & Record<string, string>;

/**
 * The browser's form of `snapToInterval`, one card at a time. A swipe beyond the first card would go back
 * in its history.
 */
export const snappingList: WebStyle = {
  scrollSnapType: 'x mandatory',
  overscrollBehaviorX: 'contain',
};
export const snappingCard: WebStyle = { scrollSnapAlign: 'center', scrollSnapStop: 'always' };
