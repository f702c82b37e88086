import type { ApplyDetailCoreData } from '@/core/records/staffApplications';
import type { TeacherAdmitItem } from './types';

/** An approver's application as the applicant's own detail reads it. */
export const covertToApplyDetailCoreData = (item: TeacherAdmitItem): ApplyDetailCoreData => ({
  type: item.teacherApplyType,
  applyDate: item.applyDate,
  teacherName: item.applyTeacherName,
  teacherAdmitId: item.teacherAdmitId,
  teacherAdmitStatus: item.admitStatus,
  teacherAdmitCurrentStepIndex: item.currentStepIndex,
  leaveApply: item.leaveApply,
  punchApply: item.punchApply,
  overtimeApply: item.overtimeApply,
});
