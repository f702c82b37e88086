import type { Arrival } from '../../operations.ts';
import { admitStatus, type StaffApplication } from './records.ts';
import { applyType } from './settings.ts';

const titles = {
  [applyType.leave]: '休暇申請',
  [applyType.punch]: '打刻修正申請',
  [applyType.overtime]: '休日出勤申請',
};

type Teller = Pick<Arrival, 'data' | 'push'>;

const findTeachers = ({ data }: Teller, id: number | undefined) =>
  data.teachers.filter((teacher) => teacher.id === id);

/** Whose turn it is hears of an application that waits. */
export function tellApprover(teller: Teller, application: StaffApplication) {
  const { approverIds, stepIndex, institutionId, type } = application;
  if (application.admitStatus !== admitStatus.pending) return;
  const approvers = findTeachers(teller, approverIds[stepIndex]);
  const extras = { category: 'teacherAdmit', institutionId };
  teller.push(approvers, `${titles[type]}が届きました`, extras);
}

/** The applicant hears of every decision, and on every other device of every change. */
export function tellApplicant(teller: Teller, application: StaffApplication, what: string) {
  const { id, teacherId, institutionId, type } = application;
  teller.push(findTeachers(teller, teacherId), `${titles[type]}が${what}`, {
    category: 'teacherApply',
    institutionId,
    teacherApplyId: id,
    teacherApplyTitle: titles[type],
  });
}
