import { clamp } from '@/common/numbers';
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

/** Between the highlight and the tooltip. */
const MARGIN = 13;
/** Between the tooltip and the edges of the screen. */
const SIDE_PADDING = 15;
/** A longer line is hard to read. */
const MAX_WIDTH = 400;

interface Size {
  width: number;
  height: number;
}

export const getTooltipWidth = (screen: Size) =>
  Math.min(MAX_WIDTH, screen.width - 2 * SIDE_PADDING);

/** On the side of the highlight that has more room, and never beyond the screen. */
export function placeTooltip(
  highlight: HighlightRect,
  tooltip: Size,
  screen: Size,
  edges: { top: number; bottom: number },
  bottomOffset?: number,
): HighlightRect {
  const bottom = highlight.top + highlight.height;
  const isBelow = screen.height - edges.bottom - bottom >= highlight.top - edges.top;
  const beside = isBelow ? bottom + MARGIN : highlight.top - MARGIN - tooltip.height;
  const top = bottomOffset === undefined ? beside : screen.height - bottomOffset - tooltip.height;
  const lowest = screen.height - edges.bottom - SIDE_PADDING - tooltip.height;
  const centred = highlight.left + (highlight.width - tooltip.width) / 2;
  return {
    ...tooltip,
    left: clamp(centred, SIDE_PADDING, screen.width - SIDE_PADDING - tooltip.width),
    top: clamp(top, edges.top + SIDE_PADDING, lowest),
  };
}
