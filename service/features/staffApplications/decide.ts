import type { TeacherApplyParts } from '@/core/records/staffApplications/types';
import type { NurseryData } from '../../data/index.ts';
import type { Teacher } from '../../data/teachers.ts';
import { actionNames, openDay } from '../staffPunches/days.ts';
import {
  type AdmitStep,
  admitStatus,
  operateType,
  type StaffApplication,
  targetDateOf,
} from './records.ts';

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

interface Filing extends Pick<StaffApplication, 'id' | 'type' | 'approverIds'> {
  now: Date;
}

/** A new application, which waits for the first who decides. */
export function file(
  applicant: Teacher,
  parts: TeacherApplyParts,
  { id, type, approverIds, now }: Filing,
): StaffApplication {
  const application: StaffApplication = {
    ...parts,
    id,
    admitId: id + 10_000,
    institutionId: applicant.institutionId,
    teacherId: applicant.id,
    createTeacherId: applicant.id,
    type,
    targetDate: targetDateOf(parts),
    applyDate: now.toISOString(),
    admitStatus: admitStatus.pending,
    approverIds,
    stepIndex: 0,
    history: [],
  };
  submit(application, applicant.name, now);
  return application;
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
