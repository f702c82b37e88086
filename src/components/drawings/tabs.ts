import { createDrawing, type Drawing, type Shapes, createDrawings } from './createDrawing';
import { tabs as shapes } from './shapes/tabs';

/** The digits as round lines, each in a box of 5 × 8, told from its top left corner. */
const digits = [
  'm2.5 0a2.5 2.5 0 0 1 2.5 2.5v3a2.5 2.5 0 0 1-5 0v-3a2.5 2.5 0 0 1 2.5-2.5z',
  'm.9 1.7l2.3-1.7v8',
  'm.2 2.3a2.3 2.3 0 1 1 4.3 1.1c-.9 1.6-3.3 2.9-4.5 4.6h5',
  'm.3 1.6a2.2 2 0 1 1 2.1 2.2a2.35 2.1 0 1 1-2.4 2.5',
  'm3.7 8v-8l-3.7 5.5h5.2',
  'm4.5 0h-3.7l-.4 3.7c.6-.5 1.3-.7 2.1-.7a2.5 2.5 0 1 1-2.4 3.5',
  'm3.9 0c-2.3.9-3.9 2.8-3.9 5.4a2.5 2.6 0 1 0 2.5-2.6c-1.3 0-2.5 1-2.5 2.6',
  'm0 0h5l-3.1 8',
  'm2.5 3.8a2.1 1.9 0 1 1 .01 0a2.5 2.1 0 1 1-.01 0z',
  'm1.1 8c2.3-.9 3.9-2.8 3.9-5.4a2.5 2.6 0 1 0-2.5 2.6c1.3 0 2.5-1 2.5-2.6',
];

const HEIGHT = 8;
const STEP = 7.6;

/** A number as SVG path data for a line, centred on a point. */
function numberPath(value: number, x: number, y: number) {
  const written = [...String(value)];
  const left = x - (5 + STEP * (written.length - 1)) / 2;
  return written
    .map((digit, place) => `M${left + place * STEP} ${y - HEIGHT / 2}${digits[Number(digit)]}`)
    .join('');
}

const { calendar, calendar_active, ...others } = shapes;

type Days = Record<`_${number}`, Drawing>;

/** One calendar leaf for each day of a month, named "_1" to "_31". */
function createDays(leaf: Shapes, line: { stroke: string; width: number }): Days {
  const days: Days = {};
  for (let day = 1; day <= 31; day++) {
    const path = numberPath(day, 17, 18.4);
    days[`_${day}`] = createDrawing({ ...leaf, shapes: [...leaf.shapes, { path, ...line }] });
  }
  return days;
}

export const tabs = {
  ...createDrawings(others),
  calendars: {
    active: createDays(calendar_active, { stroke: '#FFFFFF', width: 2.1 }),
    inactive: createDays(calendar, { stroke: '#9B9B9B', width: 1.9 }),
  },
};
