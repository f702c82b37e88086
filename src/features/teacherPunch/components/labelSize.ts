interface Point {
  charCount: number;
  fontSize: number;
}

/** Still readable; the institution may call an action whatever it likes. */
const SMALLEST = 10;

/** The longer a text, the smaller: on the straight line through two points. */
export function getFontSizeAccordingCharCount(from: Point, to: Point, charCount: number): number {
  const slope = (to.fontSize - from.fontSize) / (to.charCount - from.charCount);
  return Math.floor(from.fontSize + slope * (charCount - from.charCount));
}

/** The size of a label: short ones have one of their own. */
export function getLabelSize(label: string, short: number, from: Point, to: Point): number {
  const { length } = Array.from(label);
  if (length <= from.charCount) return short;
  return Math.max(SMALLEST, getFontSizeAccordingCharCount(from, to, length));
}
