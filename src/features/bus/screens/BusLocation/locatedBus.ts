import { getDateStr } from '@/common/dates';
import { useToday } from '@/core/hooks';
import { useSelector } from '@/core/store';
import { useLocationStationQuery } from '../../queries';
import { useLocationBusId } from '../../sharing';
import type { StationWithArrivalTime } from '../../types';

/** The trip of the bus that this device shares. */
export const useLocationDirection = () =>
  useSelector(({ busLocation }) => busLocation.bus?.direction);

/** Where this device was last. */
export const useLocationStationPosition = () =>
  useSelector(({ busLocation }) => busLocation.position);

/** The stations of the shared bus today. */
export function useLocationStationList() {
  const { isFetching, data, error, refetch } = useLocationStationQuery({
    locatingBusId: useLocationBusId(),
    locatingDay: getDateStr(useToday()),
  });
  return { isFetching, stationList: data, error, onRefetch: () => void refetch() };
}

/** The station that was last picked, or else the first one. */
export function useSelectedStation(stationList: readonly StationWithArrivalTime[] = []) {
  const picked = useSelector(({ busLocation }) => busLocation.stationId);
  return stationList.find(({ stationId }) => stationId === picked) ?? stationList[0];
}
