import type { ViewStyle } from 'react-native';

/** The tabs' own style hides the neighbours of the tab that shows. */
export const clipped: ViewStyle | undefined = undefined;
