import { useEffect, useEffectEvent, useState } from 'react';
import { useAlert } from '@/components/alerts';
import { i18nKeys, useTranslate } from '@/i18n';
import { foregroundService } from '@/platform/foregroundService';
import { location } from '@/platform/location';
import { SharedBusBall } from './lazyTrip';
import { endInterruptedTrip } from './trip/interruptedTrip';
import type { SharedBusBallProps } from './trip/SharedBusBall';
import { useLocationBusId } from './useLocationBusId';

/** Shares the bus of this device, whatever screen is open; few sessions ever need what that takes. */
export function BusFloatBall(props: SharedBusBallProps) {
  const isShared = useLocationBusId() !== undefined;
  const [wasShared, setWasShared] = useState(false);
  const [trips, setTrips] = useState(0);
  if (isShared !== wasShared) {
    setWasShared(isShared);
    if (isShared) setTrips(trips + 1);
  }

  const alert = useAlert();
  const translate = useTranslate();
  const tellEnd = useEffectEvent((bus?: string) => {
    if (bus) alert({ message: translate(i18nKeys.BUS_SHARING_GEO_END, { bus }) });
  });
  useEffect(() => {
    // A phone goes on with both when the app was ended in the middle of a trip.
    void foregroundService.stop();
    void location.stopForgotten();
    void endInterruptedTrip().then(tellEnd);
  }, []);

  // Stays after a trip, to tell how it has ended. The next one asks anew for code that has not arrived.
  return trips > 0 && <SharedBusBall key={trips} {...props} />;
}
