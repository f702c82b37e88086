import type { Shapes } from '../createDrawing';

/** Written by `npm run assets`. */
export const icons = {
  addressee: {
    size: [24, 24],
    viewBox: '0 0 24 24',
    shapes: [
      { path: 'M5.7 8.5a3.3 3.3 0 1 1 6.6 0 3.3 3.3 0 1 1-6.6 0z', stroke: '#83A6C7', width: 2 },
      { path: 'M2.8 19.5c0-3.2 2.7-5 6.2-5s6.2 1.8 6.2 5z', stroke: '#83A6C7', width: 2 },
      {
        path: 'M15.5 5.6a3.2 3.2 0 0 1 0 5.8M18.3 14.8c1.8 0.8 2.9 2.3 2.9 4.7',
        stroke: '#83A6C7',
        width: 2,
      },
    ],
  },
  category: {
    size: [24, 24],
    viewBox: '0 0 24 24',
    shapes: [
      {
        path: 'M4 5.8a1.8 1.8 0 0 1 1.8-1.8h5.4c0.6 0 1.1 0.2 1.5 0.6l7 7a1.8 1.8 0 0 1 0 2.6l-5.5 5.5a1.8 1.8 0 0 1-2.6 0l-7-7a2 2 0 0 1-0.6-1.5z',
        stroke: '#83A6C7',
        width: 2,
      },
      { path: 'M7.2 8.6a1.4 1.4 0 1 1 2.8 0 1.4 1.4 0 1 1-2.8 0z', fill: '#83A6C7' },
    ],
  },
  clock: {
    size: [24, 24],
    viewBox: '0 0 24 24',
    shapes: [
      { path: 'M3.8 12a8.2 8.2 0 1 1 16.4 0 8.2 8.2 0 1 1-16.4 0z', stroke: '#83A6C7', width: 2 },
      { path: 'M12 7.3v5l3.2 1.9', stroke: '#83A6C7', width: 2 },
    ],
  },
  date: {
    size: [24, 24],
    viewBox: '0 0 24 24',
    shapes: [
      {
        path: 'M7 5.5h10a3 3 0 0 1 3 3v9a3 3 0 0 1-3 3h-10a3 3 0 0 1-3-3v-9a3 3 0 0 1 3-3z',
        stroke: '#83A6C7',
        width: 2,
      },
      { path: 'M8 3.5v3.5M16 3.5v3.5M4 10.5h16', stroke: '#83A6C7', width: 2 },
    ],
  },
  person: {
    size: [24, 24],
    viewBox: '0 0 24 24',
    shapes: [
      { path: 'M8.2 8a3.8 3.8 0 1 1 7.6 0 3.8 3.8 0 1 1-7.6 0z', stroke: '#83A6C7', width: 2 },
      { path: 'M4.5 20c0-3.6 3.3-5.7 7.5-5.7s7.5 2.1 7.5 5.7z', stroke: '#83A6C7', width: 2 },
    ],
  },
  sync: {
    size: [24, 24],
    viewBox: '0 0 24 24',
    shapes: [
      {
        path: 'M5 10.5a7.3 7.3 0 0 1 13.2-2.7M19 13.5a7.3 7.3 0 0 1-13.2 2.7',
        stroke: '#83A6C7',
        width: 2,
      },
      { path: 'M18.7 4v4.2h-4.2M5.3 20v-4.2h4.2', stroke: '#83A6C7', width: 2 },
    ],
  },
} satisfies Record<string, Shapes>;
