import { useEffect, useState } from 'react';
import { type BusGeo, isSharingGeo } from '@/common/busLocation';
import { useSelector } from '@/core/store';
import { useBusesWithStationsQuery } from '../../../queries';
import { type LocatedBuses, realtimeDBOf } from '../../../realtime';
import type { SchoolBus } from '../../../types';

export interface SharingBusGeo {
  busId: number;
  location: BusGeo;
  bus: SchoolBus;
}

/** The buses that share their position now, as long as somebody looks. */
export function useAllBusGeo(isActive: boolean): SharingBusGeo[] {
  const { data: buses = [] } = useBusesWithStationsQuery();
  const institutionId = useSelector(({ auth }) => auth.institution?.id ?? 0);
  const [located, setLocated] = useState<LocatedBuses>([]);

  useEffect(() => {
    if (!isActive) return undefined;
    const stop = realtimeDBOf(institutionId).addAllBusLocationListener((all) =>
      setLocated(all.filter(({ location }) => isSharingGeo(location))),
    );
    return () => {
      stop?.();
      setLocated([]);
    };
  }, [institutionId, isActive]);

  return located.flatMap((one) => {
    const bus = buses.find(({ id }) => id === one.busId);
    return bus ? [{ ...one, bus }] : [];
  });
}
