import { createDrawings } from './createDrawings';
import { guide as shapes } from './shapes/guide';

export const guide = createDrawings(shapes);
