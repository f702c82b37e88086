import type { Shapes } from '../createDrawing';

/** Written by `npm run assets`. */
export const bus = {
  busStationMarker: {
    size: [35, 42],
    viewBox: '0 0 35 42',
    shapes: [
      {
        path: 'M17.5 1a14 14 0 0 1 14 14c0 8.5-8 15-12.3 24.5-0.7 1.5-2.7 1.5-3.4 0-4.3-9.5-12.3-16-12.3-24.5a14 14 0 0 1 14-14z',
        fill: '#FFFFFF',
      },
      {
        path: 'M17.5 2.8a12.2 12.2 0 0 1 12.2 12.2c0 7.5-7.6 14-12.2 23-4.6-9-12.2-15.5-12.2-23a12.2 12.2 0 0 1 12.2-12.2z',
        fill: '#3F86CE',
      },
    ],
  },
  car: {
    size: [35, 35],
    viewBox: '0 0 35 35',
    shapes: [
      {
        path: 'M10.5 3h14a8 8 0 0 1 8 8v11.5a8 8 0 0 1-8 8h-14a8 8 0 0 1-8-8v-11.5a8 8 0 0 1 8-8z',
        fill: '#FFFFFF',
      },
      { path: 'M8 28.5v2.5M27 28.5v2.5', stroke: '#47627E', width: 4 },
      {
        path: 'M10.5 5h14a6 6 0 0 1 6 6v11.5a6 6 0 0 1-6 6h-14a6 6 0 0 1-6-6v-11.5a6 6 0 0 1 6-6z',
        fill: '#FECD4E',
      },
      { path: 'M4.5 20h26v2.5a6 6 0 0 1-6 6h-14a6 6 0 0 1-6-6z', fill: '#FEB24E' },
      { path: 'M13 7.8h9', stroke: '#FFFFFF', width: 2 },
      {
        path: 'M10 10.5h15a2.5 2.5 0 0 1 2.5 2.5v3.5a2.5 2.5 0 0 1-2.5 2.5h-15a2.5 2.5 0 0 1-2.5-2.5v-3.5a2.5 2.5 0 0 1 2.5-2.5z',
        fill: '#FFFFFF',
      },
      { path: 'M17.5 10.5v8.5', stroke: '#FECD4E', width: 1.6 },
      { path: 'M7.5 24a2 2 0 1 1 4 0 2 2 0 1 1-4 0z', fill: '#FFFFFF' },
      { path: 'M23.5 24a2 2 0 1 1 4 0 2 2 0 1 1-4 0z', fill: '#FFFFFF' },
      { path: 'M15 24.2h5', stroke: '#47627E', width: 1.8 },
    ],
  },
} satisfies Record<string, Shapes>;
