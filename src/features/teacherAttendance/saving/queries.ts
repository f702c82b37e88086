import { type DateLike, getFiscalYear } from '@/common/dates';
import { Refusal } from '@/core/http';
import { noCacheQueryKeys, queryClient, queryKeys, useQuery } from '@/core/query';
import { useTeacherQuery } from '@/core/teacher';
import { getRemainHoliday } from '../api';
import type { RemainHolidayInfo, RemainHolidayQuery } from '../types';

/** After a refusal because the institution has a leave type no more. */
export function renewLeaveTypes() {
  const queryKey = queryKeys.teacherAttendance.getTeacherWorksSetting.toKey();
  void queryClient.invalidateQueries({ queryKey });
}

async function readRemainHoliday(query: RemainHolidayQuery): Promise<RemainHolidayInfo | null> {
  try {
    return await getRemainHoliday(query);
  } catch (error) {
    if (!(error instanceof Refusal) || error.msgKey !== 'LEAVE_TYPE_NOT_FOUND') throw error;
    renewLeaveTypes();
    return null;
  }
}

interface Leave {
  leaveDate: DateLike;
  /** With 0 nothing is asked. */
  leaveTypeId: number;
  /** The application being edited. */
  leaveApplyId?: number;
}

/** What the signed-in teacher has left of a type of leave in the fiscal year of the day. */
export function useRemainHoliday({ leaveDate, leaveTypeId, leaveApplyId }: Leave) {
  const { data: teacher } = useTeacherQuery();
  const query: RemainHolidayQuery = {
    teacherId: teacher?.id ?? 0,
    leaveTypeId,
    leaveDateYear: getFiscalYear(leaveDate),
    applyId: leaveApplyId,
  };
  return useQuery(
    noCacheQueryKeys.teacherAttendance.getRemainHoliday.toKeyWithArgs(query),
    () => readRemainHoliday(query),
    { enabled: leaveTypeId !== 0 && teacher !== undefined },
  );
}
