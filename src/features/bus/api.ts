import { dateFormat } from '@/common/dates';
import { demand, service } from '@/core/http';
import type {
  BusHeartbeatInfo,
  BusLocationSetting,
  ByBusKid,
  SchoolBus,
  StationWithArrivalTime,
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
