import type { TeacherApplyDetail, TeacherApplyParts } from '@/core/records/staffApplications/types';
import type { TeacherAttendanceApply } from '@/features/teacherAttendance/types';
import type { NurseryData } from '../../data/index.ts';
import { may } from '../../data/rights.ts';
import type { Teacher } from '../../data/teachers.ts';
import { pick } from '../../records.ts';
import { applyType } from './settings.ts';

export const admitStatus = { pending: 0, approved: 1, rejected: 2 } as const;
export const operateType = { apply: 0, approve: 1, reject: 2 } as const;

/** What somebody did with an application, and when. */
export interface AdmitStep {
  operateType: (typeof operateType)[keyof typeof operateType];
  operateDate: string;
  operatorName: string;
  remark: string;
  beginStatus: string;
  endStatus: string;
}

/** One application of the staff: whoever reads it, in whatever form, reads this one. */
export interface StaffApplication extends TeacherApplyParts {
  id: number;
  /** That of its approval. */
  admitId: number;
  institutionId: number;
  /** Whose it is, and who has entered it. */
  teacherId: number;
  createTeacherId: number;
  type: (typeof applyType)[keyof typeof applyType];
  /** "yyyy-MM-dd" */
  targetDate: string;
  applyDate: string;
  admitStatus: (typeof admitStatus)[keyof typeof admitStatus];
  /** Who decides, one after the other, and whose turn it is. */
  approverIds: number[];
  stepIndex: number;
  history: AdmitStep[];
}

/** The day in Japan on which the instant lies. */
export const dayInJapan = (instant: string) =>
  new Date(Date.parse(instant) + 9 * 3_600_000).toISOString().slice(0, 10);

export function targetDateOf({ leaveApply, punchApply, overtimeApply }: TeacherApplyParts) {
  const date = leaveApply?.leaveDate ?? punchApply?.punchDate ?? overtimeApply?.overtimeDate;
  if (!date) throw new Error('An application has one part.');
  return dayInJapan(date);
}

/** The head decides about everything, and work on holidays goes by the deputy first. */
export function findApprovers(
  teachers: Teacher[],
  applicant: Teacher,
  type: StaffApplication['type'],
): number[] {
  const [head, deputy = head] = teachers
    .filter(({ institutionId }) => institutionId === applicant.institutionId)
    .filter(({ id, type: kind, isWithdraw }) => id !== applicant.id && kind < 2 && !isWithdraw)
    .filter((teacher) => may(teacher, '教職員申請管理一覧'))
    .map(({ id }) => id);
  if (head === undefined || deputy === undefined) return [];
  return type === applyType.overtime && deputy !== head ? [deputy, head] : [head];
}

/** Whether the application waits for this teacher. */
export const isDueFor = (application: StaffApplication, { id }: { id: number }) =>
  application.admitStatus === admitStatus.pending &&
  application.approverIds[application.stepIndex] === id;

/** Nobody has decided yet, or it has been sent back. */
export const canChange = ({ admitStatus: status, stepIndex }: StaffApplication) =>
  status === admitStatus.rejected || (status === admitStatus.pending && stepIndex === 0);

const partsOf = (application: StaffApplication): TeacherApplyParts =>
  pick(application, 'leaveApply', 'punchApply', 'overtimeApply');

export const toWorkTable = (application: StaffApplication): TeacherAttendanceApply => ({
  ...partsOf(application),
  ...pick(application, 'targetDate', 'applyDate', 'admitStatus'),
  teacherApplyId: application.id,
  teacherApplyType: application.type,
});

export const toDetail = (
  { teachers }: NurseryData,
  application: StaffApplication,
): TeacherApplyDetail => ({
  ...partsOf(application),
  ...pick(application, 'id', 'type', 'createTeacherId', 'applyDate'),
  teacherName: teachers.find(({ id }) => id === application.teacherId)?.name ?? '',
  teacherAdmitCanCancel: canChange(application),
  teacherAdmitId: application.admitId,
  teacherAdmitStatus: application.admitStatus,
  teacherAdmitCurrentStepIndex: application.stepIndex,
});
