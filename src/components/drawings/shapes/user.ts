import type { Shapes } from '../createDrawing';

/** Written by `npm run assets`. */
export const user = {
  help: {
    size: [30, 30],
    viewBox: '0 0 30 30',
    shapes: [
      {
        path: 'M10 0h10a10 10 0 0 1 10 10v10a10 10 0 0 1-10 10h-10a10 10 0 0 1-10-10v-10a10 10 0 0 1 10-10z',
        fill: '#D5E9FD',
      },
      {
        path: 'M11.3 11.7a3.8 3.8 0 1 1 5.9 3.2c-1.4 0.9-2.2 1.5-2.2 3',
        stroke: '#61AAEE',
        width: 2.6,
      },
      { path: 'M13.3 21.7a1.7 1.7 0 1 1 3.4 0 1.7 1.7 0 1 1-3.4 0z', fill: '#FEB24E' },
    ],
  },
  institution: {
    size: [30, 30],
    viewBox: '0 0 30 30',
    shapes: [
      {
        path: 'M10 0h10a10 10 0 0 1 10 10v10a10 10 0 0 1-10 10h-10a10 10 0 0 1-10-10v-10a10 10 0 0 1 10-10z',
        fill: '#D5E9FD',
      },
      {
        path: 'M6.5 13.5l8.5-5.5 8.5 5.5v8a1.5 1.5 0 0 1-1.5 1.5h-14a1.5 1.5 0 0 1-1.5-1.5z',
        fill: '#61AAEE',
        stroke: '#61AAEE',
        width: 1.6,
      },
      { path: 'M12.6 23v-3.6a2.4 2.4 0 0 1 4.8 0v3.6z', fill: '#FFFFFF' },
      { path: 'M13.3 13.3a1.7 1.7 0 1 1 3.4 0 1.7 1.7 0 1 1-3.4 0z', fill: '#FECD4E' },
      { path: 'M9.6 17.5h0.1M20.3 17.5h0.1', stroke: '#FFFFFF', width: 2.4 },
    ],
  },
  language: {
    size: [30, 30],
    viewBox: '0 0 30 30',
    shapes: [
      {
        path: 'M10 0h10a10 10 0 0 1 10 10v10a10 10 0 0 1-10 10h-10a10 10 0 0 1-10-10v-10a10 10 0 0 1 10-10z',
        fill: '#D4EEDD',
      },
      {
        path: 'M7.4 15a7.6 7.6 0 1 1 15.2 0 7.6 7.6 0 1 1-15.2 0z',
        fill: '#FFFFFF',
        stroke: '#78BD90',
        width: 2,
      },
      {
        path: 'M15 7.4c-4.3 4.5-4.3 10.7 0 15.2 4.3-4.5 4.3-10.7 0-15.2zM7.6 15h14.8',
        stroke: '#78BD90',
        width: 1.7,
      },
    ],
  },
  password: {
    size: [30, 30],
    viewBox: '0 0 30 30',
    shapes: [
      {
        path: 'M10 0h10a10 10 0 0 1 10 10v10a10 10 0 0 1-10 10h-10a10 10 0 0 1-10-10v-10a10 10 0 0 1 10-10z',
        fill: '#E3DCF9',
      },
      { path: 'M11.2 13.5v-2.3a3.8 3.8 0 0 1 7.6 0v2.3', stroke: '#A895E2', width: 2.2 },
      {
        path: 'M11 13h8a3 3 0 0 1 3 3v4a3 3 0 0 1-3 3h-8a3 3 0 0 1-3-3v-4a3 3 0 0 1 3-3z',
        fill: '#A895E2',
      },
      { path: 'M11.7 18h0.1M15 18h0.1M18.3 18h0.1', stroke: '#FFFFFF', width: 2.2 },
    ],
  },
  setting: {
    size: [30, 30],
    viewBox: '0 0 30 30',
    shapes: [
      {
        path: 'M10 0h10a10 10 0 0 1 10 10v10a10 10 0 0 1-10 10h-10a10 10 0 0 1-10-10v-10a10 10 0 0 1 10-10z',
        fill: '#E4E9EE',
      },
      { path: 'M7.5 10.5h15M7.5 19.5h15', stroke: '#83A6C7', width: 2.2 },
      {
        path: 'M15.3 10.5a3.2 3.2 0 1 1 6.4 0 3.2 3.2 0 1 1-6.4 0z',
        fill: '#FFFFFF',
        stroke: '#61AAEE',
        width: 2,
      },
      {
        path: 'M8.3 19.5a3.2 3.2 0 1 1 6.4 0 3.2 3.2 0 1 1-6.4 0z',
        fill: '#FFFFFF',
        stroke: '#FEB24E',
        width: 2,
      },
    ],
  },
  sm: {
    size: [30, 30],
    viewBox: '0 0 30 30',
    shapes: [
      {
        path: 'M10 0h10a10 10 0 0 1 10 10v10a10 10 0 0 1-10 10h-10a10 10 0 0 1-10-10v-10a10 10 0 0 1 10-10z',
        fill: '#FFEBC2',
      },
      {
        path: 'M9 19.5c1-1 1.5-2.3 1.5-4.5a4.5 4.5 0 0 1 9 0c0 2.2 0.5 3.5 1.5 4.5z',
        fill: '#FEB24E',
        stroke: '#FEB24E',
        width: 2,
      },
      { path: 'M13.4 23.2a2 2 0 0 0 3.2 0M15 8v1.5', stroke: '#FEB24E', width: 2 },
      {
        path: 'M17.5 10a3 3 0 1 1 6 0 3 3 0 1 1-6 0z',
        fill: '#FF7171',
        stroke: '#FFEBC2',
        width: 1.4,
      },
    ],
  },
  user_delete: {
    size: [30, 30],
    viewBox: '0 0 30 30',
    shapes: [
      {
        path: 'M10 0h10a10 10 0 0 1 10 10v10a10 10 0 0 1-10 10h-10a10 10 0 0 1-10-10v-10a10 10 0 0 1 10-10z',
        fill: '#FFDAD7',
      },
      { path: 'M10.3 11a3.7 3.7 0 1 1 7.4 0 3.7 3.7 0 1 1-7.4 0z', fill: '#FF7171' },
      {
        path: 'M7 22c0-3.5 3-5.6 7-5.6s7 2.1 7 5.6z',
        fill: '#FF7171',
        stroke: '#FF7171',
        width: 1.4,
      },
      {
        path: 'M16.8 19.5a4.2 4.2 0 1 1 8.4 0 4.2 4.2 0 1 1-8.4 0z',
        fill: '#FFFFFF',
        stroke: '#FFDAD7',
        width: 1.4,
      },
      { path: 'M19.5 18l3 3M22.5 18l-3 3', stroke: '#FF7171', width: 1.7 },
    ],
  },
  zt: {
    size: [30, 30],
    viewBox: '0 0 30 30',
    shapes: [
      {
        path: 'M10 0h10a10 10 0 0 1 10 10v10a10 10 0 0 1-10 10h-10a10 10 0 0 1-10-10v-10a10 10 0 0 1 10-10z',
        fill: '#FFEBC2',
      },
      {
        path: 'M19 19c2 1.2 3.5 2.5 4.6 4.2 0.6 1-0.5 2.2-1.6 1.6-2.3-0.8-4-2-5.3-3.8z',
        fill: '#3F86CE',
      },
      {
        path: 'M14.4 6.8c-1.2-0.9-1.5-2.1-0.8-3.3 0.8 0.4 1.1 1 1.2 1.6 0.3-0.7 1-1.2 2-1.2 0 1.3-0.7 2.4-1.8 2.9z',
        fill: '#3F86CE',
      },
      { path: 'M5.9 15a8.6 8.6 0 1 1 17.2 0 8.6 8.6 0 1 1-17.2 0z', fill: '#61AAEE' },
      { path: 'M9.1 16.8a5.4 5.4 0 1 1 10.8 0 5.4 5.4 0 1 1-10.8 0z', fill: '#FFFFFF' },
      { path: 'M10.3 10.3a1 1 0 1 1 2 0 1 1 0 1 1-2 0z', fill: '#47627E' },
      { path: 'M16.7 10.3a1 1 0 1 1 2 0 1 1 0 1 1-2 0z', fill: '#47627E' },
      {
        path: 'M13.2 10.8c0.9-0.4 1.7-0.4 2.6 0-0.2 0.9-0.7 1.5-1.3 1.9-0.6-0.4-1.1-1-1.3-1.9z',
        fill: '#FEB24E',
      },
    ],
  },
  zt_3dtouch: {
    size: [30, 30],
    viewBox: '0 0 30 30',
    shapes: [
      {
        path: 'M10 0h10a10 10 0 0 1 10 10v10a10 10 0 0 1-10 10h-10a10 10 0 0 1-10-10v-10a10 10 0 0 1 10-10z',
        fill: '#FFDAD7',
      },
      {
        path: 'M8.3 13a7 7 0 0 1 13.4 0M9 18.5c0.7-1.3 0.9-2.6 0.9-4a5.1 5.1 0 0 1 10.2 0c0 1.7-0.1 3.2-0.6 4.7M12 21.3c1-2 1.5-4 1.5-6.8a1.5 1.5 0 0 1 3 0c0 3.2-0.5 5.6-1.6 8',
        stroke: '#FF7171',
        width: 1.8,
      },
    ],
  },
  zt_change_email: {
    size: [30, 30],
    viewBox: '0 0 30 30',
    shapes: [
      {
        path: 'M10 0h10a10 10 0 0 1 10 10v10a10 10 0 0 1-10 10h-10a10 10 0 0 1-10-10v-10a10 10 0 0 1 10-10z',
        fill: '#D5E9FD',
      },
      {
        path: 'M9.5 9h11a3 3 0 0 1 3 3v6.5a3 3 0 0 1-3 3h-11a3 3 0 0 1-3-3v-6.5a3 3 0 0 1 3-3z',
        fill: '#61AAEE',
      },
      { path: 'M9 12l6 4.2 6-4.2', stroke: '#FFFFFF', width: 2 },
    ],
  },
  zt_face_registration: {
    size: [30, 30],
    viewBox: '0 0 30 30',
    shapes: [
      {
        path: 'M10 0h10a10 10 0 0 1 10 10v10a10 10 0 0 1-10 10h-10a10 10 0 0 1-10-10v-10a10 10 0 0 1 10-10z',
        fill: '#D4EEDD',
      },
      {
        path: 'M7 11v-2a2 2 0 0 1 2-2h2M19 7h2a2 2 0 0 1 2 2v2M23 19v2a2 2 0 0 1-2 2h-2M11 23h-2a2 2 0 0 1-2-2v-2',
        stroke: '#78BD90',
        width: 2,
      },
      { path: 'M9.8 15a5.2 5.2 0 1 1 10.4 0 5.2 5.2 0 1 1-10.4 0z', fill: '#FFFFFF' },
      { path: 'M12.3 14.2a0.9 0.9 0 1 1 1.8 0 0.9 0.9 0 1 1-1.8 0z', fill: '#47627E' },
      { path: 'M15.9 14.2a0.9 0.9 0 1 1 1.8 0 0.9 0.9 0 1 1-1.8 0z', fill: '#47627E' },
      { path: 'M13.4 16.7c0.9 1 2.3 1 3.2 0', stroke: '#FF7171', width: 1.2 },
    ],
  },
  zt_mute_notifications: {
    size: [30, 30],
    viewBox: '0 0 30 30',
    shapes: [
      {
        path: 'M10 0h10a10 10 0 0 1 10 10v10a10 10 0 0 1-10 10h-10a10 10 0 0 1-10-10v-10a10 10 0 0 1 10-10z',
        fill: '#E3DCF9',
      },
      {
        path: 'M9 19.5c1-1 1.5-2.3 1.5-4.5a4.5 4.5 0 0 1 9 0c0 2.2 0.5 3.5 1.5 4.5z',
        fill: '#A895E2',
        stroke: '#A895E2',
        width: 2,
      },
      { path: 'M13.4 23.2a2 2 0 0 0 3.2 0', stroke: '#A895E2', width: 2 },
      { path: 'M8 8l14 14', stroke: '#E3DCF9', width: 4.6 },
      { path: 'M8 7.8l14 14.2', stroke: '#FF7171', width: 2 },
    ],
  },
} satisfies Record<string, Shapes>;
