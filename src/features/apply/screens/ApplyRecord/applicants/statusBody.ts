/*
 * Tells which statuses an application can be given and builds the request that does it. The body
 * depends on the type: a monthly application goes by its id in monthlySnapList, the others by
 * theirs in snapIdList, sometimes with the monthly one beside it.
 */
import { ApplyRecordSnapStatus, ApplySnapType, DaycareType } from '@/common/constant';
import type { ApplySnapRow, ApplySnapStatusBody } from '../../../types';

/** The usual times of the kid, which the day then has no more. */
function getCancelledTimes(snap: ApplySnapRow): ApplySnapStatusBody['dayCancelSnapKidList'][0] {
  const type = snap.daycareType ?? 0;
  // A time that is used but not set becomes null as well, so the member is sent in either case.
  const onlyIf = (isUsed: boolean, time?: string | null) => (isUsed ? (time ?? null) : null);
  return {
    kidId: snap.kidId,
    detail: {
      goSchoolDate: onlyIf(DaycareType.hasMorningDaycare(type), snap.monthlyGoSchoolTime),
      leaveSchoolDate: onlyIf(DaycareType.hasAfternoonDaycare(type), snap.monthlyLeaveSchoolTime),
      holiday: onlyIf(type === DaycareType.HolidayDaycare, snap.monthlyHoliday),
      snack: snap.dayRecordSnack && snap.monthlyRecordSnack ? 1 : 0,
      eatSurvey: 0,
      milkSurvey: 0,
      extraClassroom: null,
      remark: '',
    },
  };
}

/** What is sent to give an application another status. */
export function buildStatusBody(
  snap: ApplySnapRow,
  status: ApplyRecordSnapStatus,
  recordId: number,
): ApplySnapStatusBody {
  const { id, snapType, usedDay, dayDaycareType: daycareType } = snap;
  const isCancel = status === ApplyRecordSnapStatus.Cancel;
  const body = { status, daycareType, recordId, dayCancelSnapKidList: [] };
  // There is no snapIdList in this case, and dayCancelSnapKidList is filled for Cancel alone.
  if (snapType === ApplySnapType.MonthlySnap) {
    return {
      ...body,
      monthlySnapList: [id],
      usedDay,
      dayCancelSnapKidList: isCancel ? [getCancelledTimes(snap)] : [],
    };
  }
  // Holds the monthly id itself and not true. Example: id 7 with monthlySnapId 3 gives snapIdList
  // [7] and monthlySnapList [3] for Cancel or Applying, but only snapIdList [7] for Approve or
  // Reject.
  const isOfMonth = snapType === ApplySnapType.DayAndMonthlySnap && snap.monthlySnapId;
  const concernsMonth = isCancel || status === ApplyRecordSnapStatus.Applying;
  return {
    ...body,
    snapIdList: [id],
    ...(isOfMonth && concernsMonth && { monthlySnapList: [isOfMonth], usedDay }),
  };
}

/** The decisions that can be taken about an application as it stands. */
export function getDecisions({
  isDaySnap,
  snapStatus,
}: Pick<ApplySnapRow, 'isDaySnap' | 'snapStatus'>) {
  const { Applying, Approve, Reject, Cancel } = ApplyRecordSnapStatus;
  const isApplying = snapStatus === Applying;
  // A day application that waits gets Approve, Reject and Cancel, an approved one Applying and
  // Cancel, a rejected or cancelled one Applying. Without isDaySnap, a waiting or approved one
  // gets Cancel, a cancelled one Applying and a rejected one nothing.
  return [
    ...(isDaySnap && isApplying ? [Approve, Reject] : []),
    ...((isDaySnap && !isApplying) || snapStatus === Cancel ? [Applying] : []),
    ...(isApplying || snapStatus === Approve ? [Cancel] : []),
  ];
}
