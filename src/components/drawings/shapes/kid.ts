import type { Shapes } from '../createDrawing';

/** Written by `npm run assets`. */
export const kid = {
  cake: {
    size: [15, 15],
    viewBox: '0 0 30 30',
    shapes: [
      { path: 'M15 1.5c2.2 2.6 3 3.6 3 5a3 3 0 0 1-6 0c0-1.4 0.8-2.4 3-5z', fill: '#FEB24E' },
      { path: 'M15 10v4', stroke: '#61AAEE', width: 3.2 },
      {
        path: 'M6.5 13h17a3.5 3.5 0 0 1 3.5 3.5v7a3.5 3.5 0 0 1-3.5 3.5h-17a3.5 3.5 0 0 1-3.5-3.5v-7a3.5 3.5 0 0 1 3.5-3.5z',
        fill: '#FF9C8F',
      },
      {
        path: 'M3 16.5a3.5 3.5 0 0 1 3.5-3.5h17a3.5 3.5 0 0 1 3.5 3.5v1.5c0 3.2-4.8 3.2-4.8 0 0 3.2-4.8 3.2-4.8 0 0 3.2-4.8 3.2-4.8 0 0 3.2-4.8 3.2-4.8 0 0 3.2-4.8 3.2-4.8 0z',
        fill: '#FFE3DC',
      },
      { path: 'M2 28h26', stroke: '#83A6C7', width: 2.4 },
    ],
  },
} satisfies Record<string, Shapes>;
