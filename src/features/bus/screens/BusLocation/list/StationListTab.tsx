import { EmptyListLegacy } from '@/components/EmptyList';
import { isTestBuild } from '@/core/config';
import type { BusTypeKeyEnum, StationWithArrivalTime } from '../../../types';
import type { ByBusInfo } from '../../../useByBusGroups';
import { useSelectedStation } from '../locatedBus';
import { LocationBackground } from '../LocationBackground';
import { KidList } from './KidList';
import { LocationDebugInfo } from './LocationDebugInfo';

interface StationListTabProps {
  isFetching: boolean;
  error?: Error | null;
  stationList?: readonly StationWithArrivalTime[];
  byBusInfo: ByBusInfo;
  locatingDirection?: BusTypeKeyEnum;
  isLocating?: boolean;
  onRefresh: () => void;
}

/** The riders of the selected station. */
export function StationListTab({
  isFetching,
  error,
  stationList,
  byBusInfo,
  locatingDirection,
  isLocating = true,
  onRefresh,
}: StationListTabProps) {
  const selected = useSelectedStation(stationList);
  if (!isLocating) return <EmptyListLegacy />;
  const group = byBusInfo.groups.find(
    ({ station }) => station.busStationId === selected?.stationId,
  );
  return (
    <LocationBackground>
      {isTestBuild() && <LocationDebugInfo />}
      <KidList
        error={error}
        isFetching={isFetching}
        kidList={group?.kids}
        locatingDirection={locatingDirection}
        onRefresh={onRefresh}
        stationName={selected?.stationName}
      />
    </LocationBackground>
  );
}
