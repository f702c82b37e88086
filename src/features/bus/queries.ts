import type { ByBusCheckMode } from '@/common/constant/buses';
import { getDateStr } from '@/common/dates';
import { useToday } from '@/core/hooks';
import { noCacheQueryKeys, queryKeys, useQuery, useQueryWithCache } from '@/core/query';
import {
  getBusList,
  getBusListWithStationList,
  getBusLocationSetting,
  getBusStationListWithArrivalTime,
  getByBusKidList,
  getLocalizableBusList,
  getToukouennList,
} from './api';
import type { BusLocationSetting, SchoolBus, StationWithArrivalTime } from './types';

export const useLocationSettingQuery = <Selected = BusLocationSetting>(
  select?: (setting: BusLocationSetting) => Selected,
) => useQueryWithCache(queryKeys.bus.locationSetting.toKey(), getBusLocationSetting, { select });

export function useLocationSetting() {
  const { isFetching: isFetchingSetting, data: locationSetting } = useLocationSettingQuery();
  return { isFetchingSetting, locationSetting };
}

export const useBusQuery = <Selected = SchoolBus[]>(select?: (buses: SchoolBus[]) => Selected) =>
  useQueryWithCache(queryKeys.bus.list.toKey(), getBusList, { select });

export const useBusesWithStationsQuery = () =>
  useQueryWithCache(queryKeys.bus.listWithStationList.toKey(), getBusListWithStationList);

interface StationQuery<Selected> {
  /** Without a bus nothing is asked. */
  locatingBusId?: number;
  /** "yyyy-MM-dd" */
  locatingDay?: string;
  select?: (stations: StationWithArrivalTime[]) => Selected;
}

export const useLocationStationQuery = <Selected = StationWithArrivalTime[]>({
  locatingBusId = 0,
  locatingDay = '',
  select,
}: StationQuery<Selected>) =>
  useQueryWithCache(
    queryKeys.bus.localizableStationList.toKeyWithArgs(locatingBusId, locatingDay),
    () => getBusStationListWithArrivalTime(locatingBusId, locatingDay),
    { enabled: locatingBusId !== 0, select },
  );

export interface RiderQuery {
  busId?: number;
  date?: Date;
  /** How the nursery decides who rides: another way gives other riders. */
  byBusCheckMode?: ByBusCheckMode;
}

/** The riders of a bus on a day. */
export function useRidersQuery({ busId = 0, date, byBusCheckMode }: RiderQuery) {
  const today = useToday();
  const query = { busId, date: date ?? today, byBusCheckMode };
  return useQuery(
    noCacheQueryKeys.bus.byBusKidList.toKeyWithArgs(query),
    () => getByBusKidList(query),
    { enabled: busId !== 0 && date !== undefined },
  );
}

/** Today's riders of a bus, with what has been recorded of them. */
export function useToukouennQuery(busId = 0) {
  const query = { busId, date: getDateStr(useToday()) };
  return useQuery(
    noCacheQueryKeys.bus.toukouennList.toKeyWithArgs(query),
    () => getToukouennList(query),
    { enabled: busId !== 0 },
  );
}

/** The buses whose position may be shared. */
export const useLocationBusListQuery = <Selected = SchoolBus[]>({
  select,
}: { select?: (buses: SchoolBus[]) => Selected } = {}) =>
  useQueryWithCache(queryKeys.bus.localizableBusList.toKey(), getLocalizableBusList, { select });
