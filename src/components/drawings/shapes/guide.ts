import type { Shapes } from '../createDrawing';

/** Written by `npm run assets`. */
export const guide = {
  guide: {
    size: [30, 30],
    viewBox: '0 0 30 30',
    shapes: [
      {
        path: 'M2.2 15a12.8 12.8 0 1 1 25.6 0 12.8 12.8 0 1 1-25.6 0z',
        fill: '#FFFFFF',
        stroke: '#529DE4',
        width: 1.4,
      },
      {
        path: 'M7.4 10.4c2.6-1 5.3-0.8 7.6 0.7 2.3-1.5 5-1.7 7.6-0.7v9.6c-2.6-0.9-5.3-0.7-7.6 0.8-2.3-1.5-5-1.7-7.6-0.8z',
        fill: '#61AAEE',
        stroke: '#61AAEE',
        width: 1.4,
      },
      { path: 'M15 11.4v8.8', stroke: '#FFFFFF', width: 1.3 },
      {
        path: 'M10 13.6c0.9-0.1 1.7 0 2.5 0.3M10 16.6c0.9-0.1 1.7 0 2.5 0.3',
        stroke: '#FFFFFF',
        width: 1.2,
      },
      { path: 'M17.3 15.3l1.2 1.3 2.1-2.7', stroke: '#FECD4E', width: 1.6 },
    ],
  },
  help: {
    size: [30, 30],
    viewBox: '0 0 30 30',
    shapes: [
      {
        path: 'M2.2 15a12.8 12.8 0 1 1 25.6 0 12.8 12.8 0 1 1-25.6 0z',
        fill: '#FFFFFF',
        stroke: '#529DE4',
        width: 1.4,
      },
      {
        path: 'M11.5 12.2a3.6 3.6 0 1 1 5.5 3c-1.3 0.9-2 1.5-2 2.8',
        stroke: '#61AAEE',
        width: 2.4,
      },
      { path: 'M13.4 21.6a1.6 1.6 0 1 1 3.2 0 1.6 1.6 0 1 1-3.2 0z', fill: '#FEB24E' },
    ],
  },
} satisfies Record<string, Shapes>;
