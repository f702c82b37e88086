import { createDrawings } from './createDrawing';
import { kid as shapes } from './shapes/kid';

export const kid = createDrawings(shapes);
