import { dateFormat } from '@/common/dates';
import { type ApiEnvelope, demand, Refusal, service } from '@/core/http';
import type { BusTag } from '@/core/records/leave';
import type {
  BusHeartbeatInfo,
  BusLocationSetting,
  ByBusKid,
  SchoolBus,
  StationWithArrivalTime,
  ToukouennItem,
} from './types';

export { getKidBuses } from '@/core/records/buses';

const teaching = service('teaching');
const teachingV2 = service('teachingV2');

export async function getBusList(): Promise<SchoolBus[]> {
  const groups = await teaching.get<{ clubs: SchoolBus[] }[]>('schoolBus/schoolBusList');
  demand(groups.every(({ clubs }) => Array.isArray(clubs)));
  return groups.flatMap(({ clubs }) => clubs);
}

export const getBusListWithStationList = () =>
  teachingV2.get<SchoolBus[]>('bus/zt/list-with-station-list');

export const getBusLocationSetting = () => teachingV2.get<BusLocationSetting>('bus/zt/setting');

/** The day as "yyyy-MM-dd". */
export const getBusStationListWithArrivalTime = (busId: number, selectedDay: string) =>
  teachingV2.search<StationWithArrivalTime[]>('bus/zt/school-station/list', { busId, selectedDay });

export const getByBusKidList = ({ busId, date }: { busId: number; date: Date }) =>
  teachingV2.search<ByBusKid[]>('bus/zt/kid-in-bus/list', {
    busId,
    date: dateFormat(date, 'yyyy-MM-dd'),
  });

/** The buses whose position may be shared. */
export const getLocalizableBusList = () => teachingV2.get<SchoolBus[]>('bus/zt/school-bus/list');

export const recordBusHeartbeatInfo = (info: BusHeartbeatInfo) =>
  service('gateway').reply.post<unknown>('bus-heartbeat', info, { once: true });

/** The day as "yyyy-MM-dd". */
export const getToukouennList = ({ date, busId }: { date: string; busId: number }) =>
  teachingV2.search<ToukouennItem[]>('toukouenn/zt/list', { date, busId });

interface ToukouennBody {
  kidIds: number[];
  busId: number;
  punchType: BusTag;
  /** "yyyy-MM-dd" */
  day: string;
}

/** Records who has come or gone by bus. The service may leave out some of the kids. */
export async function doToukouenn(body: ToukouennBody) {
  const reply = await teachingV2.reply.post<
    Partial<ApiEnvelope<{ successKidIdList?: number[] } | null>>
  >('toukouenn/zt', body);
  const recorded = reply.data?.successKidIdList;
  if (!recorded) throw new Refusal(reply);
  return { successKidIdList: recorded };
}
