import type { NurseryData } from '../../data/index.ts';
import { actionNames, openDay } from '../staffPunches/days.ts';
import { type AdmitStep, admitStatus, operateType, type StaffApplication } from './records.ts';

const waiting = (step: number) => `承認待ち（第${step + 1}承認者）`;

function note(
  application: StaffApplication,
  operation: AdmitStep['operateType'],
  { operatorName, now, remark = '' }: { operatorName: string; now: Date; remark?: string },
  endStatus: string,
) {
  const { history } = application;
  const beginStatus = history.at(-1)?.endStatus ?? '未申請';
  const operateDate = now.toISOString();
  history.push({
    operateType: operation,
    operateDate,
    operatorName,
    remark,
    beginStatus,
    endStatus,
  });
}

/** Sends it to the first who decides; also again, after a change. */
export function submit(application: StaffApplication, operatorName: string, now: Date) {
  application.admitStatus = admitStatus.pending;
  application.stepIndex = 0;
  note(application, operateType.apply, { operatorName, now }, waiting(0));
}

interface Decision {
  operatorName: string;
  now: Date;
  remark: string;
}

/** The next one decides then, if there is one. */
export function approve(application: StaffApplication, decision: Decision) {
  const next = application.stepIndex + 1;
  const isLast = next >= application.approverIds.length;
  if (isLast) application.admitStatus = admitStatus.approved;
  else application.stepIndex = next;
  note(application, operateType.approve, decision, isLast ? '承認済' : waiting(next));
}

export function reject(application: StaffApplication, decision: Decision) {
  application.admitStatus = admitStatus.rejected;
  note(application, operateType.reject, decision, '差戻');
}

/** Decides for good or for the next one; a correction then stands in the day's punches. */
export function decide(
  data: NurseryData,
  application: StaffApplication,
  isApproved: boolean,
  decision: Decision,
) {
  if (!isApproved) return reject(application, decision);
  approve(application, decision);
  const { punchApply, teacherId, institutionId, targetDate } = application;
  const action = actionNames[punchApply?.punchAction ?? 0];
  if (application.admitStatus !== admitStatus.approved || !punchApply || !action) return;
  openDay(data, { id: teacherId, institutionId }, targetDate)[action] = punchApply.punchTime;
}
