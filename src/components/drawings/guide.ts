import { createDrawings } from './createDrawing';
import { guide as shapes } from './shapes/guide';

export const guide = createDrawings(shapes);
