import type { TeacherPunchMethod } from '@/common/constant';
import { noCacheQueryKeys, useMutation, useQueryClient } from '@/core/query';
import { checkQrCode, doTodayTeacherPunch } from './api';
import type { TeacherPunchRequest } from './types';

const { teacherPunch, teacherPunchManage } = noCacheQueryKeys;

/** Every list in which a punch shows, whoever's and of whatever day. */
const punchLists = [
  teacherPunch.getOneDayTeacherPunch.toKey(),
  teacherPunch.getTeacherMonthlyPunchList.toKey(),
  teacherPunchManage.getTeacherDailyPunchList.toKey(),
];

export function useDoTodayTeacherPunch(punchOperationMethod: TeacherPunchMethod) {
  const client = useQueryClient();
  return useMutation(async (punch: Omit<TeacherPunchRequest, 'punchOperationMethod'>) => {
    const reply = await doTodayTeacherPunch({ punchOperationMethod, ...punch });
    // Nobody waits for them: a slow list would hide that the punch has been accepted.
    for (const queryKey of punchLists) void client.invalidateQueries({ queryKey });
    return reply;
  });
}

/** Leaves its failures to the caller. */
export const useCheckQrCode = () => useMutation(checkQrCode, {}, false);
