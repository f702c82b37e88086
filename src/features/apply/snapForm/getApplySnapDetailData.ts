import { DaycareType } from '@/common/constant';
import type { ApplyGroup, ApplySnapDetail } from '../types';
import { getFormatTime, getTimeRange, type SnapTimeRange } from './getTimeRange';

export interface FormSource {
  isEdit: boolean;
  group: Pick<ApplyGroup, 'daycareType' | 'detail'>;
  /** The application that is edited. */
  snap?: ApplySnapDetail;
}

/** What a time begins with: that of the application, or else the first one that is offered. */
function getInit({ hours, minutes }: SnapTimeRange, isEdit: boolean, stored?: string | null) {
  const [hour, minute] = stored?.split(':') ?? [];
  return {
    // An item without any time cannot be used then.
    check: isEdit ? (stored ?? null) !== null : hours.length > 0,
    hour: hour ?? getFormatTime(hours[0]),
    minute: minute ?? getFormatTime(minutes[0]?.[0]),
  };
}

/** Which times an item asks for, between which ends, and what the form begins with. */
export function getApplySnapDetailData({ isEdit, group, snap }: FormSource) {
  const { daycareType, detail } = group;
  const isHoliday = daycareType === DaycareType.HolidayDaycare;
  const [arrivals, leavings] = isHoliday
    ? [detail.holiday, detail.holidayLeaveSchool]
    : [detail.goSchoolDate, detail.leaveSchoolDate];
  const [arrival, leaving] = isHoliday
    ? (snap?.holiday?.split(',') ?? [])
    : [snap?.goSchoolDate, snap?.leaveSchoolDate];

  const goSchoolDateRange = getTimeRange(arrivals?.[0]);
  const leaveSchoolDateRange = getTimeRange(leavings?.[0]);
  const goSchool = getInit(goSchoolDateRange, isEdit, arrival);
  const leaveSchool = getInit(leaveSchoolDateRange, isEdit, leaving);
  return {
    showGoSchoolDate: !!daycareType && daycareType !== DaycareType.AfternoonDaycare,
    goSchoolDateRange,
    initCheckGoSchoolDate: goSchool.check,
    initGoSchoolHour: goSchool.hour,
    initGoSchoolMinute: goSchool.minute,
    showLeaveSchoolDate: !!daycareType && daycareType !== DaycareType.MorningDaycare,
    leaveSchoolDateRange,
    initCheckLeaveSchoolDate: leaveSchool.check,
    initLeaveSchoolHour: leaveSchool.hour,
    initLeaveSchoolMinute: leaveSchool.minute,
  };
}
