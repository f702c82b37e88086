import { createDrawings } from './createDrawings';
import { kid as shapes } from './shapes/kid';

export const kid = createDrawings(shapes);
