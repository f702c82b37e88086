import { createDrawing, type Drawing, type Shapes } from './createDrawing';
import { createDrawings } from './createDrawings';
import { numberPath } from './numberPath';
import { tabs as shapes } from './shapes/tabs';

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
