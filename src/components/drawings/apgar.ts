import { createDrawings } from './createDrawing';
import { apgar as shapes } from './shapes/apgar';

export const apgar = createDrawings(shapes);
