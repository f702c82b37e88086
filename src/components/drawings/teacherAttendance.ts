import { createDrawings } from './createDrawings';
import { leave } from './shapes/leave';
import { teacherApplyManage } from './teacherApplyManage';

export const teacherAttendance = {
  leave: createDrawings(leave),
  overtimeApply: teacherApplyManage.overtimeApply,
  punchApply: teacherApplyManage.punchApply,
};
