import type { HighlightRect, ScreenRect } from './types';

/** How much wider and higher the highlight is than what it surrounds. */
const OFFSET_WIDTH = 4;

/** Nothing for a zone that could not be measured. */
export function getHighlight(
  { x, y, width, height }: ScreenRect,
  verticalOffset: number,
): HighlightRect | undefined {
  if (![x, y, width, height].every(Number.isFinite)) return undefined;
  return {
    left: Math.round(x) - OFFSET_WIDTH / 2,
    top: Math.round(y) - OFFSET_WIDTH / 2 + verticalOffset,
    width: width + OFFSET_WIDTH,
    height: height + OFFSET_WIDTH,
  };
}
