import type { ViewStyle } from 'react-native';

/** Darker than the header's blue, since it often runs right below it. */
export const LINE_COLOR = '#0992E9';

/** Along the upper edge of what is loaded anew; takes no room, so that nothing moves. */
export const lineStyle: ViewStyle = {
  position: 'absolute',
  top: 0,
  left: 0,
  right: 0,
  zIndex: 11,
  height: 3,
  pointerEvents: 'none',
};
