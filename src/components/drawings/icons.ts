import { createDrawings } from './createDrawing';
import { icons as shapes } from './shapes/icons';

export const icons = createDrawings(shapes);
