import type { TextProps } from 'react-native';

export const fittingTitle: TextProps = { adjustsFontSizeToFit: true };

/** In widths of a Japanese letter; twice as many Latin ones have room. */
const LONGEST = 20;

/**
 * A long title is written smaller before it is cut. Phones know no limit to that: one that would become
 * too small to read ends in dots.
 */
export function fitTitle(title: string): TextProps {
  const latin = [...title].filter((letter) => letter < '\u0250').length;
  return title.length - latin / 2 > LONGEST ? {} : fittingTitle;
}
