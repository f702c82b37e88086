import { createDrawings } from './createDrawing';
import { user as shapes } from './shapes/user';

export const user = createDrawings(shapes);
