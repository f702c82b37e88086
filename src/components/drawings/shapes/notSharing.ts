import type { Shapes } from '../createDrawing';

/** Written by `npm run assets`. */
export const notSharing = {
  bus: {
    size: [200, 220],
    viewBox: '0 0 200 220',
    shapes: [
      { path: 'M24 52a9 9 0 0 1 9-9 12 12 0 0 1 22-3 10 10 0 0 1 11 12z', fill: '#E3ECF4' },
      { path: 'M140 34a7 7 0 0 1 7-7 10 10 0 0 1 18-2 8 8 0 0 1 9 9z', fill: '#E3ECF4' },
      { path: 'M14 163a86 9 0 1 1 172 0 86 9 0 1 1-172 0z', fill: '#E3ECF4' },
      {
        path: 'M32 92a16 16 0 0 1 16-16h74c21 0 42 22 42 46v26a9 9 0 0 1-9 9h-114a9 9 0 0 1-9-9z',
        fill: '#FECD4E',
      },
      { path: 'M32 128h132v20a9 9 0 0 1-9 9h-114a9 9 0 0 1-9-9z', fill: '#FEB24E' },
      {
        path: 'M49 88h14a6 6 0 0 1 6 6v14a6 6 0 0 1-6 6h-14a6 6 0 0 1-6-6v-14a6 6 0 0 1 6-6z',
        fill: '#FFFFFF',
      },
      {
        path: 'M83 88h14a6 6 0 0 1 6 6v14a6 6 0 0 1-6 6h-14a6 6 0 0 1-6-6v-14a6 6 0 0 1 6-6z',
        fill: '#FFFFFF',
      },
      {
        path: 'M111 94a6 6 0 0 1 6-6h5c12 0 22 11 25 21.5 1 3-0.7 4.5-3.5 4.5h-26.5a6 6 0 0 1-6-6z',
        fill: '#FFFFFF',
      },
      { path: 'M48 157a14 14 0 1 1 28 0 14 14 0 1 1-28 0z', fill: '#47627E' },
      { path: 'M57 157a5 5 0 1 1 10 0 5 5 0 1 1-10 0z', fill: '#FFFFFF' },
      { path: 'M120 157a14 14 0 1 1 28 0 14 14 0 1 1-28 0z', fill: '#47627E' },
      { path: 'M129 157a5 5 0 1 1 10 0 5 5 0 1 1-10 0z', fill: '#FFFFFF' },
      { path: 'M153 138h5', stroke: '#FFFFFF', width: 5 },
      {
        path: 'M158 30a22 22 0 0 1 22 22c0 14-13 22-22 37-9-15-22-23-22-37a22 22 0 0 1 22-22z',
        fill: '#9B9B9B',
        stroke: '#FFFFFF',
        width: 4,
      },
      { path: 'M151 45l14 14M165 45l-14 14', stroke: '#FFFFFF', width: 5 },
    ],
  },
  text_en: {
    size: [200, 220],
    viewBox: '0 0 200 220',
    shapes: [
      { text: 'No bus is sharing', x: 100, y: 195, size: 15, fill: '#6F879E' },
      { text: 'its location', x: 100, y: 215, size: 15, fill: '#6F879E' },
    ],
  },
  text_jp: {
    size: [200, 220],
    viewBox: '0 0 200 220',
    shapes: [
      { text: '位置を共有中の', x: 100, y: 195, size: 15, fill: '#6F879E' },
      { text: 'バスはありません', x: 100, y: 215, size: 15, fill: '#6F879E' },
    ],
  },
} satisfies Record<string, Shapes>;
