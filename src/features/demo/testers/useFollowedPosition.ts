import { useEffect, useEffectEvent, useState } from 'react';
import { useAlert } from '@/components/alerts';
import { useLocationPermission } from '@/features/bus';
import { location } from '@/platform/location';
import type { DevicePosition, PositionRequest, WatchRequest } from '@/platform/location/types';

const POLL_INTERVAL = 30_000;

const request: PositionRequest & WatchRequest = {
  enableHighAccuracy: true,
  accuracy: { android: 'high', ios: 'best' },
  distanceFilter: 20,
  interval: 5000,
  fastestInterval: 10_000,
  showLocationDialog: true,
  forceRequestLocation: true,
};

interface Fix {
  latitude: number;
  longitude: number;
  /** When the app was told. */
  time: Date;
}

/** Follows the device while the screen is open: by its moves, and every half minute. */
export function useFollowedPosition() {
  const alert = useAlert();
  const { requestPermission } = useLocationPermission();
  const [fix, setFix] = useState<Fix>();

  const ask = useEffectEvent(() => requestPermission());
  const keep = ({ coords: { latitude, longitude } }: DevicePosition) =>
    setFix({ latitude, longitude, time: new Date() });
  const tell = useEffectEvent((error: unknown) =>
    alert({ message: error instanceof Error ? error.message : String(error) }),
  );

  useEffect(() => {
    const closing = new AbortController();
    const { signal } = closing;
    const mayGoOn = async () => (await ask()) && !signal.aborted;

    async function poll() {
      if (await mayGoOn()) keep(await location.getCurrent(request));
    }
    async function start() {
      // The screen may have closed while the user was being asked.
      if (!(await mayGoOn())) return;
      const stopWatch = location.watch(keep, (error) => tell(error), request);
      const timer = setInterval(() => {
        poll().catch((error: unknown) => tell(error));
      }, POLL_INTERVAL);
      signal.addEventListener('abort', () => {
        stopWatch();
        clearInterval(timer);
      });
    }
    start().catch((error: unknown) => tell(error));
    return () => closing.abort();
  }, []);

  return fix;
}
