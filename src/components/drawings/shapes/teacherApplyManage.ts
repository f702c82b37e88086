import type { Shapes } from '../createDrawing';

/** Written by `npm run assets`. */
export const teacherApplyManage = {
  leaveApply: {
    size: [32, 32],
    viewBox: '0 0 55 55',
    shapes: [
      {
        path: 'M18 0h19a18 18 0 0 1 18 18v19a18 18 0 0 1-18 18h-19a18 18 0 0 1-18-18v-19a18 18 0 0 1 18-18z',
        fill: '#D4EEDD',
      },
      { path: 'M13 43.5h29', stroke: '#47627E', width: 3.5 },
      { path: 'M27.5 17l3.5 26', stroke: '#47627E', width: 3.5 },
      {
        path: 'M8.5 28.5c1-9.5 8.5-16 18.5-16.5 10.5-0.5 18.5 5.5 20.5 15-3.5-2.5-7.5-2.5-10.5 0-4-2-7.5-2-11 0.8-3.5-2.3-7-1.8-10 1-2.5-1.5-5-1.5-7.5-0.3z',
        fill: '#78BD90',
      },
      {
        path: 'M26 27.8c-0.8-6 0.2-11 1-15.8 4.5 3.8 8 9 10 15-4-2-7.5-2-11 0.8z',
        fill: '#FFFFFF',
      },
    ],
  },
  overtimeApply: {
    size: [32, 32],
    viewBox: '0 0 55 55',
    shapes: [
      {
        path: 'M18 0h19a18 18 0 0 1 18 18v19a18 18 0 0 1-18 18h-19a18 18 0 0 1-18-18v-19a18 18 0 0 1 18-18z',
        fill: '#FFEBC2',
      },
      { path: 'M21 19v-2.5a4 4 0 0 1 4-4h5a4 4 0 0 1 4 4v2.5', stroke: '#47627E', width: 3.5 },
      {
        path: 'M15 18h25a5.5 5.5 0 0 1 5.5 5.5v14a5.5 5.5 0 0 1-5.5 5.5h-25a5.5 5.5 0 0 1-5.5-5.5v-14a5.5 5.5 0 0 1 5.5-5.5z',
        fill: '#FEB24E',
      },
      { path: 'M9.5 28c11.5 4.5 24.5 4.5 36 0', stroke: '#FFFFFF', width: 3 },
      {
        path: 'M26.5 27h2a2.5 2.5 0 0 1 2.5 2.5v2.5a2.5 2.5 0 0 1-2.5 2.5h-2a2.5 2.5 0 0 1-2.5-2.5v-2.5a2.5 2.5 0 0 1 2.5-2.5z',
        fill: '#47627E',
      },
    ],
  },
  punchApply: {
    size: [32, 32],
    viewBox: '0 0 55 55',
    shapes: [
      {
        path: 'M18 0h19a18 18 0 0 1 18 18v19a18 18 0 0 1-18 18h-19a18 18 0 0 1-18-18v-19a18 18 0 0 1 18-18z',
        fill: '#E3DCF9',
      },
      { path: 'M9.5 27a15.5 15.5 0 1 1 31 0 15.5 15.5 0 1 1-31 0z', fill: '#A895E2' },
      { path: 'M14 27a11 11 0 1 1 22 0 11 11 0 1 1-22 0z', fill: '#FFFFFF' },
      { path: 'M25 20v7.5l4.5 2.8', stroke: '#47627E', width: 3.2 },
      {
        path: 'M42 24.5l4.5 4.5-13.5 13.5-6 1.5 1.5-6z',
        fill: '#FEB24E',
        stroke: '#E3DCF9',
        width: 2.5,
      },
      { path: 'M28.8 38.2l4 4-5.5 1.5z', fill: '#47627E' },
    ],
  },
} satisfies Record<string, Shapes>;
