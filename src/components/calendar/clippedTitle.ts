import type { TextStyle } from 'react-native';

/** Ends a title at the edge of its day, without dots: the browser's form of `ellipsizeMode`. */
export const clippedTitle: TextStyle & { textOverflow: 'clip' } = { textOverflow: 'clip' };
