import { createDrawings } from './createDrawings';
import { icons as shapes } from './shapes/icons';

export const icons = createDrawings(shapes);
