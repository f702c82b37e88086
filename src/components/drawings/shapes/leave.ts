import type { Shapes } from '../createDrawing';

/** Written by `npm run assets`. */
export const leave = {
  absence: {
    size: [48, 48],
    viewBox: '0 0 48 48',
    shapes: [
      { path: 'M0 24a24 24 0 1 1 48 0 24 24 0 1 1-48 0z', fill: '#FF7171' },
      {
        path: 'M17 14h14a4.5 4.5 0 0 1 4.5 4.5v13a4.5 4.5 0 0 1-4.5 4.5h-14a4.5 4.5 0 0 1-4.5-4.5v-13a4.5 4.5 0 0 1 4.5-4.5z',
        fill: '#FFFFFF',
      },
      { path: 'M18.5 11.5v4M29.5 11.5v4', stroke: '#FFFFFF', width: 3 },
      { path: 'M20.2 21.7l7.6 7.6M27.8 21.7l-7.6 7.6', stroke: '#FF7171', width: 3 },
    ],
  },
  childCare: {
    size: [48, 48],
    viewBox: '0 0 48 48',
    shapes: [
      { path: 'M0 24a24 24 0 1 1 48 0 24 24 0 1 1-48 0z', fill: '#FF9C8F' },
      { path: 'M11 25a13 13 0 1 1 26 0 13 13 0 1 1-26 0z', fill: '#FFFFFF' },
      { path: 'M24 12c-1.5-2.5 0.5-4.5 2.5-3.5', stroke: '#FFFFFF', width: 2.6 },
      { path: 'M17 24a1.8 1.8 0 1 1 3.6 0 1.8 1.8 0 1 1-3.6 0z', fill: '#47627E' },
      { path: 'M27.4 24a1.8 1.8 0 1 1 3.6 0 1.8 1.8 0 1 1-3.6 0z', fill: '#47627E' },
      { path: 'M21 29.5c1.7 2 4.3 2 6 0', stroke: '#FF7171', width: 2.2 },
    ],
  },
  compensatory: {
    size: [48, 48],
    viewBox: '0 0 48 48',
    shapes: [
      { path: 'M0 24a24 24 0 1 1 48 0 24 24 0 1 1-48 0z', fill: '#61AAEE' },
      {
        path: 'M12.5 21.5a12 12 0 0 1 21.8-4.5M35.5 26.5a12 12 0 0 1-21.8 4.5',
        stroke: '#FFFFFF',
        width: 3.4,
      },
      { path: 'M35.8 10.5v7.5h-7.5M12.2 37.5v-7.5h7.5', stroke: '#FFFFFF', width: 3.4 },
      { path: 'M20 24a4 4 0 1 1 8 0 4 4 0 1 1-8 0z', fill: '#FECD4E' },
    ],
  },
  delay: {
    size: [48, 48],
    viewBox: '0 0 48 48',
    shapes: [
      { path: 'M0 24a24 24 0 1 1 48 0 24 24 0 1 1-48 0z', fill: '#E9A23B' },
      { path: 'M14 24a12 12 0 1 1 24 0 12 12 0 1 1-24 0z', fill: '#FFFFFF' },
      { path: 'M26 17v7.5l5 2.5', stroke: '#E9A23B', width: 3 },
      { path: 'M7 20h4.5M5.5 26h5M8 32h4.5', stroke: '#FFFFFF', width: 2.8 },
    ],
  },
  leaveEarly: {
    size: [48, 48],
    viewBox: '0 0 48 48',
    shapes: [
      { path: 'M0 24a24 24 0 1 1 48 0 24 24 0 1 1-48 0z', fill: '#5BA99B' },
      { path: 'M25.5 12.5h-8.5a4 4 0 0 0-4 4v15a4 4 0 0 0 4 4h8.5', stroke: '#FFFFFF', width: 3.4 },
      { path: 'M21.5 24h15M31 18l6 6-6 6', stroke: '#FFFFFF', width: 3.4 },
    ],
  },
  paid: {
    size: [48, 48],
    viewBox: '0 0 48 48',
    shapes: [
      { path: 'M0 24a24 24 0 1 1 48 0 24 24 0 1 1-48 0z', fill: '#78BD90' },
      { path: 'M13 37h22', stroke: '#FFFFFF', width: 3 },
      { path: 'M24 16l2.5 21', stroke: '#FFFFFF', width: 3 },
      {
        path: 'M8.5 25.5c1-8 7-13.3 15-13.5 8.5-0.2 14.5 4.5 16 12.5-2.8-2-5.8-2-8.3 0-3-1.6-5.7-1.6-8.4 0.6-2.7-1.8-5.4-1.4-7.8 0.8-2-1.2-4.4-1.3-6.5-0.4z',
        fill: '#FFFFFF',
      },
    ],
  },
  parentCare: {
    size: [48, 48],
    viewBox: '0 0 48 48',
    shapes: [
      { path: 'M0 24a24 24 0 1 1 48 0 24 24 0 1 1-48 0z', fill: '#A895E2' },
      {
        path: 'M24 24.5c-5.5-3.6-9-6.4-9-10.2a4.7 4.7 0 0 1 9-2 4.7 4.7 0 0 1 9 2c0 3.8-3.5 6.6-9 10.2z',
        fill: '#FFFFFF',
      },
      {
        path: 'M9.5 30.5h5c2.5-1.5 5-1.5 7.5 0.5l5 0.5c2.3 0.3 2.3 3.5 0 3.5h-5.5M27.5 34l6.5-4c2.5-1.4 4.8 1.3 2.8 3.3-4 4-8.8 6.2-14.3 6.2-4 0-8-1-13-1',
        stroke: '#FFFFFF',
        width: 3,
      },
    ],
  },
  special: {
    size: [48, 48],
    viewBox: '0 0 48 48',
    shapes: [
      { path: 'M0 24a24 24 0 1 1 48 0 24 24 0 1 1-48 0z', fill: '#FEB24E' },
      {
        path: 'M24 10.5l4.2 8.4 9.3 1.4-6.7 6.6 1.5 9.3-8.3-4.4-8.3 4.4 1.5-9.3-6.7-6.6 9.3-1.4z',
        fill: '#FFFFFF',
        stroke: '#FFFFFF',
        width: 2.4,
      },
    ],
  },
  summer: {
    size: [48, 48],
    viewBox: '0 0 48 48',
    shapes: [
      { path: 'M0 24a24 24 0 1 1 48 0 24 24 0 1 1-48 0z', fill: '#40B9E8' },
      { path: 'M17.5 20a6.5 6.5 0 1 1 13 0 6.5 6.5 0 1 1-13 0z', fill: '#FECD4E' },
      {
        path: 'M24 7.5v2.5M11.5 20h2.5M34 20h2.5M15.2 11.2l1.8 1.8M32.8 11.2l-1.8 1.8',
        stroke: '#FECD4E',
        width: 2.8,
      },
      {
        path: 'M9.5 31.5c2.4-2.4 4.8-2.4 7.2 0s4.8 2.4 7.2 0 4.8-2.4 7.2 0 4.9 2.4 7.3 0M13.5 38c1.7-1.5 3.5-1.5 5.2 0 1.8 1.5 3.6 1.5 5.3 0s3.5-1.5 5.2 0c1.8 1.5 3.6 1.5 5.3 0',
        stroke: '#FFFFFF',
        width: 3,
      },
    ],
  },
} satisfies Record<string, Shapes>;
