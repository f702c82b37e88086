import { hasPlace, StationMarker } from '../../../components/StationMarker';
import type { StationWithArrivalTime } from '../../../types';

export const StationMarkers = ({
  stationList = [],
}: {
  stationList?: readonly StationWithArrivalTime[];
}) =>
  stationList
    .filter(hasPlace)
    .map((station, index) => (
      <StationMarker
        key={station.stationId}
        code={station.clubBusStationCode}
        name={station.stationName}
        place={station}
        zIndex={index}
      />
    ));
