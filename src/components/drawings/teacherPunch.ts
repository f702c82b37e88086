import { createDrawings } from './createDrawing';
import { teacherPunch as shapes } from './shapes/teacherPunch';

export const teacherPunch = createDrawings(shapes);
