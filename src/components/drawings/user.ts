import { createDrawings } from './createDrawings';
import { user as shapes } from './shapes/user';

export const user = createDrawings(shapes);
