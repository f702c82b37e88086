import type { Shapes } from '../createDrawing';

/** Written by `npm run assets`. */
export const tabs = {
  calendar: {
    size: [34, 34],
    viewBox: '3.5 3.5 27 27',
    shapes: [
      {
        path: 'M10.4 8.2h13.2a3.4 3.4 0 0 1 3.4 3.4v12.6a3.4 3.4 0 0 1-3.4 3.4h-13.2a3.4 3.4 0 0 1-3.4-3.4v-12.6a3.4 3.4 0 0 1 3.4-3.4z',
        stroke: '#9B9B9B',
        width: 2,
      },
      { path: 'M12 6.2v3.6M22 6.2v3.6', stroke: '#9B9B9B', width: 2 },
    ],
  },
  calendar_active: {
    size: [34, 34],
    viewBox: '3.5 3.5 27 27',
    shapes: [
      {
        path: 'M10.4 8.2h13.2a3.4 3.4 0 0 1 3.4 3.4v12.6a3.4 3.4 0 0 1-3.4 3.4h-13.2a3.4 3.4 0 0 1-3.4-3.4v-12.6a3.4 3.4 0 0 1 3.4-3.4z',
        fill: '#61AAEE',
        stroke: '#61AAEE',
        width: 2,
      },
      { path: 'M12 6.2v3.6M22 6.2v3.6', stroke: '#FECD4E', width: 2.4 },
    ],
  },
  chat: {
    size: [34, 34],
    viewBox: '3.5 3.5 27 27',
    shapes: [
      {
        path: 'M17 7c-6 0-10.4 3.8-10.4 8.8 0 2.9 1.5 5.3 3.9 6.9l-0.9 4.3 4.6-2.7c0.9 0.2 1.8 0.3 2.8 0.3 6 0 10.4-3.8 10.4-8.8S23 7 17 7z',
        stroke: '#9B9B9B',
        width: 2,
      },
      { path: 'M11 15.9a1.4 1.4 0 1 1 2.8 0 1.4 1.4 0 1 1-2.8 0z', fill: '#9B9B9B' },
      { path: 'M15.6 15.9a1.4 1.4 0 1 1 2.8 0 1.4 1.4 0 1 1-2.8 0z', fill: '#9B9B9B' },
      { path: 'M20.2 15.9a1.4 1.4 0 1 1 2.8 0 1.4 1.4 0 1 1-2.8 0z', fill: '#9B9B9B' },
    ],
  },
  chat_active: {
    size: [34, 34],
    viewBox: '3.5 3.5 27 27',
    shapes: [
      {
        path: 'M17 7c-6 0-10.4 3.8-10.4 8.8 0 2.9 1.5 5.3 3.9 6.9l-0.9 4.3 4.6-2.7c0.9 0.2 1.8 0.3 2.8 0.3 6 0 10.4-3.8 10.4-8.8S23 7 17 7z',
        fill: '#61AAEE',
        stroke: '#61AAEE',
        width: 2,
      },
      { path: 'M10.7 15.9a1.7 1.7 0 1 1 3.4 0 1.7 1.7 0 1 1-3.4 0z', fill: '#FFFFFF' },
      { path: 'M15.3 15.9a1.7 1.7 0 1 1 3.4 0 1.7 1.7 0 1 1-3.4 0z', fill: '#FECD4E' },
      { path: 'M19.9 15.9a1.7 1.7 0 1 1 3.4 0 1.7 1.7 0 1 1-3.4 0z', fill: '#FFFFFF' },
    ],
  },
  home: {
    size: [34, 34],
    viewBox: '3.5 3.5 27 27',
    shapes: [
      {
        path: 'M7 14.6L15.5 7.5a2.3 2.3 0 0 1 3 0L27 14.6V25a2.6 2.6 0 0 1-2.6 2.6H9.6A2.6 2.6 0 0 1 7 25z',
        stroke: '#9B9B9B',
        width: 2,
      },
      { path: 'M13.6 27.4v-5a3.4 3.4 0 0 1 6.8 0v5', stroke: '#9B9B9B', width: 2 },
    ],
  },
  home_active: {
    size: [34, 34],
    viewBox: '3.5 3.5 27 27',
    shapes: [
      {
        path: 'M7 14.6L15.5 7.5a2.3 2.3 0 0 1 3 0L27 14.6V25a2.6 2.6 0 0 1-2.6 2.6H9.6A2.6 2.6 0 0 1 7 25z',
        fill: '#61AAEE',
        stroke: '#61AAEE',
        width: 2,
      },
      { path: 'M13.2 28.6v-6.2a3.8 3.8 0 0 1 7.6 0v6.2z', fill: '#FFFFFF' },
      { path: 'M15.1 14a1.9 1.9 0 1 1 3.8 0 1.9 1.9 0 1 1-3.8 0z', fill: '#FECD4E' },
    ],
  },
  task: {
    size: [34, 34],
    viewBox: '3.5 3.5 27 27',
    shapes: [
      {
        path: 'M12.4 9H10a2.6 2.6 0 0 0-2.6 2.6V25a2.6 2.6 0 0 0 2.6 2.6h14a2.6 2.6 0 0 0 2.6-2.6V11.6A2.6 2.6 0 0 0 24 9h-2.4',
        stroke: '#9B9B9B',
        width: 2,
      },
      {
        path: 'M14.4 6.4h5.2a2 2 0 0 1 2 2v1.2a2 2 0 0 1-2 2h-5.2a2 2 0 0 1-2-2v-1.2a2 2 0 0 1 2-2z',
        stroke: '#9B9B9B',
        width: 2,
      },
      { path: 'M12.6 19.6l3.1 3.1 5.7-6', stroke: '#9B9B9B', width: 2 },
    ],
  },
  task_active: {
    size: [34, 34],
    viewBox: '3.5 3.5 27 27',
    shapes: [
      {
        path: 'M10 9h14a2.6 2.6 0 0 1 2.6 2.6v13.4a2.6 2.6 0 0 1-2.6 2.6h-14a2.6 2.6 0 0 1-2.6-2.6v-13.4a2.6 2.6 0 0 1 2.6-2.6z',
        fill: '#61AAEE',
        stroke: '#61AAEE',
        width: 2,
      },
      {
        path: 'M14.4 5.6h5.2a2.4 2.4 0 0 1 2.4 2.4v1.6a2.4 2.4 0 0 1-2.4 2.4h-5.2a2.4 2.4 0 0 1-2.4-2.4v-1.6a2.4 2.4 0 0 1 2.4-2.4z',
        fill: '#FECD4E',
        stroke: '#FFFFFF',
        width: 1.4,
      },
      { path: 'M12.4 19.8l3.2 3.2 6-6.3', stroke: '#FFFFFF', width: 2.4 },
    ],
  },
  user: {
    size: [34, 34],
    viewBox: '3.5 3.5 27 27',
    shapes: [
      { path: 'M11.8 12a5.2 5.2 0 1 1 10.4 0 5.2 5.2 0 1 1-10.4 0z', stroke: '#9B9B9B', width: 2 },
      { path: 'M7 27.6c0-4.7 4.2-7.4 10-7.4s10 2.7 10 7.4z', stroke: '#9B9B9B', width: 2 },
    ],
  },
  user_active: {
    size: [34, 34],
    viewBox: '3.5 3.5 27 27',
    shapes: [
      {
        path: 'M11.8 12a5.2 5.2 0 1 1 10.4 0 5.2 5.2 0 1 1-10.4 0z',
        fill: '#61AAEE',
        stroke: '#61AAEE',
        width: 2,
      },
      {
        path: 'M7 27.6c0-4.7 4.2-7.4 10-7.4s10 2.7 10 7.4z',
        fill: '#61AAEE',
        stroke: '#61AAEE',
        width: 2,
      },
      { path: 'M14.8 12.7c0.5 1.1 1.3 1.6 2.2 1.6s1.7-0.5 2.2-1.6', stroke: '#FFFFFF', width: 1.6 },
      { path: 'M15.3 24.4a1.7 1.7 0 1 1 3.4 0 1.7 1.7 0 1 1-3.4 0z', fill: '#FECD4E' },
    ],
  },
} satisfies Record<string, Shapes>;
