import { getDateStr } from '@/common/dates';
import { type ApiEnvelope, buildUri, FetchClient } from '@/core/http';
import { queryKeys, type QueryOptions, useQueryWithCache } from '@/core/query';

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

export async function getHolidays(): Promise<Holiday[]> {
  const reply = await FetchClient.get<ApiEnvelope<Holiday[]>>(
    buildUri('communication', 'holiday'),
    { params: { filter } },
  );
  return reply.data.data;
}

export function useHolidayQuery<Selected = Holiday[]>(options?: HolidayOptions<Selected>) {
  return useQueryWithCache(queryKeys.holiday.toKey(), getHolidays, options);
}

const toMap = (holidays: Holiday[]): HolidayMap =>
  new Map(holidays.map((holiday) => [getDateStr(holiday.day), holiday]));

export function useHolidayMapQuery() {
  return useHolidayQuery({ select: toMap });
}
