import { Layout } from './layout';

const normalSize = {
  headerIcon: 22,
  xxl: 22,
  xl: 18,
  l: 16,
  m: 13,
  s: 12,
  xs: 11,
  xxs: 10,
  xxxs: 8,
};

const smallSize: typeof normalSize = {
  headerIcon: 22,
  xxl: 20,
  xl: 16,
  l: 14,
  m: 12,
  s: 10,
  xs: 8,
  xxs: 8,
  xxxs: 8,
};

export const font = {
  size: Layout.isSmallDevice ? smallSize : normalSize,
  weight: { light: '200', normal: '400', bold: '700' },
  /** How far a phone's setting for larger letters counts: beyond it, rows of one line would cut them. */
  maxScale: 1.5,
  /** The same for the one word on a tile, which has no second line to go to. */
  maxTileScale: 1.2,
} as const;
