import type { TextProps } from 'react-native';

/** A long title is written smaller, down to this share of its size, before it is cut. */
export const fittingTitle: TextProps = { adjustsFontSizeToFit: true, minimumFontScale: 0.75 };
