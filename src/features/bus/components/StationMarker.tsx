import { Marker, MarkerView } from '@/components/map';
import type { Coordinate } from '@/platform/map/types';
import { StationMarkerIcon } from './StationMarkerIcon';

/** A station that nobody has put on the map has no place, or one of zeros. */
export const hasPlace = <Station extends Partial<Coordinate>>(
  station: Station,
): station is Station & Coordinate => Boolean(station.latitude && station.longitude);

interface StationMarkerProps {
  place: Coordinate;
  name: string;
  code?: number | null;
  zIndex: number;
}

export const StationMarker = ({ place, name, code, zIndex }: StationMarkerProps) => (
  <Marker coordinate={place} name={name} zIndex={zIndex}>
    <MarkerView icon={<StationMarkerIcon code={code} />} />
  </Marker>
);
