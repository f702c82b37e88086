import { getLocalDay } from '@/common/dates';
import type {
  TeacherAttendanceData,
  TeacherAttendanceDayGroup,
  TeacherShiftDailyRemark,
} from './types';

/** The entries of each day, in the order in which the days first appear. */
export function groupByDate({ shiftList, punchList, applyList }: TeacherAttendanceData) {
  const groups = new Map<string, TeacherAttendanceDayGroup>();
  function groupOf(date: string) {
    const day = getLocalDay(date);
    const group = groups.get(day) ?? { shiftList: [], punchList: [], applyList: [] };
    groups.set(day, group);
    return group;
  }
  // A reply may lack one of the lists.
  for (const shift of shiftList ?? []) groupOf(shift.date).shiftList.push(shift);
  for (const punch of punchList ?? []) groupOf(punch.date).punchList.push(punch);
  for (const apply of applyList ?? []) groupOf(apply.targetDate).applyList.push(apply);
  return groups;
}

/** Gives the shifts of a day its remark, of several the last one. */
export function fillShiftDailyComments(
  groups: ReadonlyMap<string, TeacherAttendanceDayGroup>,
  remarks: readonly TeacherShiftDailyRemark[] = [],
): ReadonlyMap<string, TeacherAttendanceDayGroup> {
  const remarkOf = new Map(remarks.map(({ date, remark }) => [getLocalDay(date), remark]));
  return new Map(
    Array.from(groups, ([day, group]) => {
      const dailyRemark = remarkOf.get(day);
      if (dailyRemark === undefined) return [day, group];
      const shiftList = group.shiftList.map((shift) => ({ ...shift, dailyRemark }));
      return [day, { ...group, shiftList }];
    }),
  );
}
