import { BusLimit } from '@/common/constant/buses';
import { dateFormat } from '@/common/dates';
import { demand, lacksAnswer, service } from '@/core/http';
import type { BusTag } from '@/core/records/leave';
import type {
  BusHeartbeatInfo,
  BusLocationSetting,
  ByBusKid,
  SchoolBus,
  StationWithArrivalTime,
  ToukouennItem,
} from './types';

const teaching = service('teaching');
const teachingV2 = service('teachingV2');

/** A bus of which nothing else is known runs both ways. */
const toBus = (bus: Omit<SchoolBus, 'busLimit'> & { busLimit?: number | null }): SchoolBus => ({
  ...bus,
  busLimit: bus.busLimit ?? BusLimit.GoAndLeave,
});

export async function getBusList(): Promise<SchoolBus[]> {
  const groups =
    (await teaching.get<{ clubs: SchoolBus[] }[] | null>('schoolBus/schoolBusList')) ?? [];
  demand(groups.every(({ clubs }) => Array.isArray(clubs)));
  return groups.flatMap(({ clubs }) => clubs.map(toBus));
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
export const getLocalizableBusList = async () =>
  ((await teachingV2.get<SchoolBus[] | null>('bus/zt/school-bus/list')) ?? []).map(toBus);

export const recordBusHeartbeatInfo = (info: BusHeartbeatInfo) =>
  service('gateway').post('bus-heartbeat', info, { once: true });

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
  type Done = { successKidIdList?: number[] } | null;
  const done = await teachingV2.post<Done>('toukouenn/zt', body, { isRefused: lacksAnswer });
  const recorded = done?.successKidIdList;
  demand(Array.isArray(recorded));
  return { successKidIdList: recorded };
}
