import { guide } from './guide';
import { menu } from './menu';
import { tabs } from './tabs';

export type { Drawing, DrawingProps } from './createDrawing';

/** Every drawing by group and name. Screens import the one group that they show. */
export const vectorDrawings = { guide, menu, tabs };
