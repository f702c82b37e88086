import type { Shapes } from '../createDrawing';

/** Written by `npm run assets`. */
export const dot = {
  dot3: {
    size: [36, 36],
    viewBox: '0 0 36 36',
    shapes: [{ path: 'M3 18a15 15 0 1 1 30 0 15 15 0 1 1-30 0z', fill: '#3E9B63' }],
  },
  dot5: {
    size: [36, 36],
    viewBox: '0 0 36 36',
    shapes: [{ path: 'M3 18a15 15 0 1 1 30 0 15 15 0 1 1-30 0z', fill: '#4A90D9' }],
  },
} satisfies Record<string, Shapes>;
