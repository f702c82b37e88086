import { lazy, Suspense, useEffect, useState } from 'react';
import { foregroundService } from '@/platform/foregroundService';
import { location } from '@/platform/location';
import type { SharedBusBallProps } from './SharedBusBall';
import { useLocationBusId } from './useLocationBusId';

const SharedBusBall = lazy(async () => ({
  default: (await import('./SharedBusBall')).SharedBusBall,
}));

/** Shares the bus of this device, whatever screen is open; few sessions ever need what that takes. */
export function BusFloatBall(props: SharedBusBallProps) {
  const isShared = useLocationBusId() !== undefined;
  const [hasBegun, setHasBegun] = useState(isShared);
  if (isShared && !hasBegun) setHasBegun(true);

  // A phone goes on with both when the app was ended in the middle of a trip.
  useEffect(() => {
    void foregroundService.stop();
    void location.stopForgotten();
  }, []);

  return (
    hasBegun && (
      <Suspense>
        <SharedBusBall {...props} />
      </Suspense>
    )
  );
}
