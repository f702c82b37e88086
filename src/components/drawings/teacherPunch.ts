import { createDrawings } from './createDrawings';
import { teacherPunch as shapes } from './shapes/teacherPunch';

export const teacherPunch = createDrawings(shapes);
