import { getDisplayTime } from '@/common/dates';
import { noCacheQueryKeys, useQuery } from '@/core/query';
import { getTeacherDailyPunchList } from './api';

const { getTeacherDailyPunchList: list } = noCacheQueryKeys.teacherPunchManage;

/** All staff of a day; nothing is asked for without one. */
export const useTeacherDailyPunchList = (date: Date | undefined, refetchInterval?: number) =>
  useQuery(
    list.toKeyWithArgs({ date }),
    async () => {
      const rows = date ? await getTeacherDailyPunchList({ date }) : [];
      return rows.map((row) => ({
        ...row,
        punchStart: getDisplayTime(row.punchStart),
        punchEnd: getDisplayTime(row.punchEnd),
        punchRestStart: getDisplayTime(row.punchRestStart),
        punchRestEnd: getDisplayTime(row.punchRestEnd),
      }));
    },
    // Nobody stands at the station to ask for it.
    {
      enabled: date !== undefined,
      refetchOnReconnect: true,
      refetchInterval,
      refetchIntervalInBackground: true,
    },
  );
