import type { Shapes } from '../createDrawing';

/** Written by `npm run assets`. */
export const apgar = {
  star: {
    size: [24, 24],
    viewBox: '0 0 24 24',
    shapes: [
      {
        path: 'M12 3.2l2.7 5.5 6 0.9-4.3 4.2 1 6-5.4-2.8-5.4 2.8 1-6-4.3-4.2 6-0.9z',
        fill: '#FECD4E',
        stroke: '#FECD4E',
        width: 2,
      },
    ],
  },
  star_unactive: {
    size: [24, 24],
    viewBox: '0 0 24 24',
    shapes: [
      {
        path: 'M12 3.2l2.7 5.5 6 0.9-4.3 4.2 1 6-5.4-2.8-5.4 2.8 1-6-4.3-4.2 6-0.9z',
        fill: '#DDDDDD',
        stroke: '#DDDDDD',
        width: 2,
      },
    ],
  },
} satisfies Record<string, Shapes>;
