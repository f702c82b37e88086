import { createDrawings } from './createDrawings';
import { dot as shapes } from './shapes/dot';

export const dot = createDrawings(shapes);
