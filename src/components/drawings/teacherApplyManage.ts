import { createDrawings } from './createDrawings';
import { teacherApplyManage as shapes } from './shapes/teacherApplyManage';

export const teacherApplyManage = createDrawings(shapes);
