import { useEffect, useState } from 'react';
import { location } from '../location';
import { DeviceMarker } from './DeviceMarker';
import type { Coordinate } from './types';

export function UserLocation() {
  const [place, setPlace] = useState<Coordinate>();
  useEffect(() => location.watch(({ coords }) => setPlace(coords)), []);
  return (
    place && (
      <DeviceMarker coordinate={place}>
        <div className="mapUser" />
      </DeviceMarker>
    )
  );
}
