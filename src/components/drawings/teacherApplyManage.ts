import { createDrawings } from './createDrawing';
import { teacherApplyManage as shapes } from './shapes/teacherApplyManage';

export const teacherApplyManage = createDrawings(shapes);
