import { createDrawings } from './createDrawing';
import { dot as shapes } from './shapes/dot';

export const dot = createDrawings(shapes);
