import { use, useMemo } from 'react';
import { DEFAULT_TOUR_KEY } from './createTours';
import { TourGuideContext } from './TourGuideContext';
import { TourGuideZone, type TourGuideZoneProps } from './TourGuideZone';
import {
  TourGuideZoneByPosition,
  type TourGuideZoneByPositionProps,
} from './TourGuideZoneByPosition';

const buildZones = (tourKey: string) => ({
  TourGuideZone: (props: Omit<TourGuideZoneProps, 'tourKey'>) => (
    <TourGuideZone {...props} tourKey={tourKey} />
  ),
  TourGuideZoneByPosition: (props: Omit<TourGuideZoneByPositionProps, 'tourKey'>) => (
    <TourGuideZoneByPosition {...props} tourKey={tourKey} />
  ),
});

/** Starts and ends one tour, and has its zones. */
export function useTourGuideController(tourKey = DEFAULT_TOUR_KEY) {
  const tours = use(TourGuideContext);
  // New components would build the wrapped controls anew, so their identity is behaviour.
  const zones = useMemo(() => buildZones(tourKey), [tourKey]);
  return useMemo(
    () => ({
      ...zones,
      start(stepName?: string) {
        tours.setTourKey?.(tourKey);
        tours.start?.(tourKey, stepName);
      },
      stop: () => tours.stop?.(),
      canStart: () => tours.canStart(tourKey),
      getCurrentStep: () => tours.getCurrentStep?.(tourKey),
      getEventEmitter: tours.getEventEmitter && (() => tours.getEventEmitter?.().get(tourKey)),
    }),
    [tours, tourKey, zones],
  );
}

export type TourGuideController = ReturnType<typeof useTourGuideController>;
