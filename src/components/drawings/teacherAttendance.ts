import { createDrawings } from './createDrawing';
import { leave } from './shapes/leave';
import { teacherApplyManage } from './teacherApplyManage';

export const teacherAttendance = {
  leave: createDrawings(leave),
  overtimeApply: teacherApplyManage.overtimeApply,
  punchApply: teacherApplyManage.punchApply,
};
