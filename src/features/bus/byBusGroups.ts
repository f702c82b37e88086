import type { RatioSegment } from '@/components/RatioBar';
import { ByBusStatus } from '@/core/records/leave';
import { i18nKeys } from '@/i18n/i18nKeys';
import { busColors } from './busColors';
import type { BusTypeKeyEnum, ByBusKid } from './types';

export interface ByBusGroup {
  station: { busStationId: number; stationName: string; code?: number };
  kids: ByBusKid[];
  /** Whether the kids are hidden at first. */
  fold: boolean;
}

/** Stands for the station of the kids that have none. */
export const BUS_NOT_SET_STATION_ID = -1;

/** Below every code: who has no place in the tour comes first. */
const WITHOUT_CODE = -99_999;

/** The riders by the station of their morning trip; there is no other for the way home. */
export function groupByStation(kids: readonly ByBusKid[], notSet: string): ByBusGroup[] {
  const groups = new Map<number, ByBusGroup>();
  for (const kid of kids) {
    const station = kid.goSchoolClubBuStation?.busStationId
      ? kid.goSchoolClubBuStation
      : { busStationId: BUS_NOT_SET_STATION_ID, stationName: notSet };
    const group: ByBusGroup = groups.get(station.busStationId) ?? {
      station,
      kids: [],
      fold: false,
    };
    groups.set(station.busStationId, group);
    group.kids.push(kid);
  }
  const place = ({ station }: ByBusGroup) => station.code || WITHOUT_CODE;
  return [...groups.values()].sort((a, b) => place(a) - place(b));
}

/** How many ride and how many do not; whoever has not decided does not. */
export function countRides(kids: readonly ByBusKid[], busType: BusTypeKeyEnum): RatioSegment[] {
  const riders = kids.filter((kid) => kid[busType]?.isByBus === ByBusStatus.Take).length;
  return [
    { ratio: riders, explain: i18nKeys.BUS_TAKE, color: busColors.takeBus },
    { ratio: kids.length - riders, explain: i18nKeys.BUS_NOT_TAKE, color: busColors.notTakeBus },
  ];
}
