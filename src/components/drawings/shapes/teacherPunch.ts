import type { Shapes } from '../createDrawing';

/** Written by `npm run assets`. */
export const teacherPunch = {
  flashlight_off: {
    size: [60, 60],
    viewBox: '0 0 60 60',
    shapes: [
      { path: 'M3 30a27 27 0 1 1 54 0 27 27 0 1 1-54 0z', fill: '#47627E' },
      {
        path: 'M22 15h16v5c0 3.5-3.5 5-3.5 8.5v14.5a3 3 0 0 1-3 3h-3a3 3 0 0 1-3-3v-14.5c0-3.5-3.5-5-3.5-8.5z',
        fill: '#FFFFFF',
      },
      { path: 'M22 20.5h16', stroke: '#47627E', width: 2.2 },
      { path: 'M30 31v4.5', stroke: '#47627E', width: 2.8 },
    ],
  },
  flashlight_on: {
    size: [60, 60],
    viewBox: '0 0 60 60',
    shapes: [
      { path: 'M3 30a27 27 0 1 1 54 0 27 27 0 1 1-54 0z', fill: '#FECD4E' },
      {
        path: 'M22 21h16v4c0 3.5-3.5 4.5-3.5 7.5v11.5a3 3 0 0 1-3 3h-3a3 3 0 0 1-3-3v-11.5c0-3-3.5-4-3.5-7.5z',
        fill: '#FFFFFF',
      },
      { path: 'M22 26h16', stroke: '#FECD4E', width: 2.2 },
      { path: 'M30 34.5v4.5', stroke: '#FEB24E', width: 2.8 },
      { path: 'M30 15.5v-5M22 16.5l-3-4.5M38 16.5l3-4.5', stroke: '#FFFFFF', width: 3 },
    ],
  },
  map_location: {
    size: [36, 44],
    viewBox: '0 0 36 44',
    shapes: [
      { path: 'M11 40.5a7 2.5 0 1 1 14 0 7 2.5 0 1 1-14 0z', fill: '#C9D6E2' },
      {
        path: 'M18 1a15 15 0 0 1 15 15c0 9-8.5 15.5-13.3 23.8a2 2 0 0 1-3.4 0c-4.8-8.3-13.3-14.8-13.3-23.8a15 15 0 0 1 15-15z',
        fill: '#FFFFFF',
      },
      {
        path: 'M18 3a13 13 0 0 1 13 13c0 8-8 14.5-13 22.5-5-8-13-14.5-13-22.5a13 13 0 0 1 13-13z',
        fill: '#FF7171',
      },
      { path: 'M12 16a6 6 0 1 1 12 0 6 6 0 1 1-12 0z', fill: '#FFFFFF' },
    ],
  },
  teacher_punch_location: {
    size: [18, 18],
    viewBox: '0 0 18 18',
    shapes: [
      {
        path: 'M9 1.5a6 6 0 0 1 6 6c0 3.6-3.6 6.2-6 9.5-2.4-3.3-6-5.9-6-9.5a6 6 0 0 1 6-6z',
        fill: '#61AAEE',
      },
      { path: 'M6.6 7.5a2.4 2.4 0 1 1 4.8 0 2.4 2.4 0 1 1-4.8 0z', fill: '#FFFFFF' },
    ],
  },
} satisfies Record<string, Shapes>;
