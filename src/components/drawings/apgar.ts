import { createDrawings } from './createDrawings';
import { apgar as shapes } from './shapes/apgar';

export const apgar = createDrawings(shapes);
