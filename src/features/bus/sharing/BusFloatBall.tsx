import { useEffect, useState } from 'react';
import { lazyPart } from '@/components/lazyScreen';
import { foregroundService } from '@/platform/foregroundService';
import { location } from '@/platform/location';
import type { SharedBusBallProps } from './SharedBusBall';
import { useLocationBusId } from './useLocationBusId';

const Nothing = () => null;

const SharedBusBall = lazyPart(() => import('./SharedBusBall').then((it) => it.SharedBusBall), {
  Placeholder: Nothing,
  Failed: Nothing,
});

/** Shares the bus of this device, whatever screen is open; few sessions ever need what that takes. */
export function BusFloatBall(props: SharedBusBallProps) {
  const isShared = useLocationBusId() !== undefined;
  const [wasShared, setWasShared] = useState(false);
  const [trips, setTrips] = useState(0);
  if (isShared !== wasShared) {
    setWasShared(isShared);
    if (isShared) setTrips(trips + 1);
  }

  // A phone goes on with both when the app was ended in the middle of a trip.
  useEffect(() => {
    void foregroundService.stop();
    void location.stopForgotten();
  }, []);

  // Stays after a trip, to tell how it has ended. The next one asks anew for code that has not arrived.
  return trips > 0 && <SharedBusBall key={trips} {...props} />;
}
