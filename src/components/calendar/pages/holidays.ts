import { getDateStr } from '@/common/dates';
import { service } from '@/core/http';
import { queryKeys, type QueryOptions, useQueryWithCache } from '@/core/query';
import { useContextQuery } from '@/core/teacher';

export interface Holiday {
  _id: string;
  /** A public holiday. */
  day: string;
  name: string;
}

/** The holidays by their day, "yyyy-MM-dd". */
export type HolidayMap = ReadonlyMap<string, Holiday>;

type HolidayOptions<Selected> = Pick<
  QueryOptions<Holiday[], Selected>,
  'select' | 'refetchOnReconnect' | 'refetchOnWindowFocus'
>;

/** One answer for all years that the app can show. */
const filter = JSON.stringify({ startDate: '2000-04-01', endDate: '2079-03-31' });

export const getHolidays = () =>
  service('communication').get<Holiday[]>('holiday', { params: { filter } });

export function useHolidayQuery<Selected = Holiday[]>(options?: HolidayOptions<Selected>) {
  return useQueryWithCache(queryKeys.holiday.toKey(), getHolidays, options);
}

const maps = new WeakMap<Holiday[], HolidayMap>();

/** The rows of a list ask for it too: all who read the same holidays share their map. */
function toMap(holidays: Holiday[]): HolidayMap {
  const known = maps.get(holidays);
  if (known) return known;
  const map = new Map(holidays.map((holiday) => [getDateStr(holiday.day), holiday]));
  maps.set(holidays, map);
  return map;
}

export function useHolidayMapQuery() {
  return useHolidayQuery({ select: toMap });
}

export function useInstitutionColorQuery() {
  return useContextQuery(({ colorSetting }) => colorSetting ?? undefined);
}
