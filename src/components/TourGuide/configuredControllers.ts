import { useMemo } from 'react';
import { logBizStart, Module, Operation } from '@/common/bizLog';
import { useTourGuideController } from './engine';
import {
  buildTourGuideZoneWithConfig,
  buildTourGuideZoneWithMapConfig,
  type TourGuideZoneList,
  type TourGuideZoneMap,
} from './TourGuideZone';

function useController<Zone>(tourKey: string, TourGuideZone: Zone) {
  const controller = useTourGuideController(tourKey);
  return useMemo(
    () => ({
      ...controller,
      TourGuideZone,
      /** Begins at the first step on screen and tells the operation log; nothing without a step. */
      start() {
        if (!controller.canStart()) return;
        controller.start();
        logBizStart(Module.operationGuide, Operation.show, { 操作ガイド表示: tourKey });
      },
    }),
    [controller, TourGuideZone, tourKey],
  );
}

/** A tour whose steps have the order of its configuration, which has to be a constant. */
export function useTourGuideControllerWithConfig<Id extends string>(
  tourKey: string,
  config: TourGuideZoneList<Id>,
) {
  const zone = useMemo(() => buildTourGuideZoneWithConfig(tourKey, config), [tourKey, config]);
  return useController(tourKey, zone);
}

/** A tour whose zones bring their numbers themselves. */
export function useTourGuideControllerWithMapConfig(tourKey: string, config: TourGuideZoneMap) {
  const zone = useMemo(() => buildTourGuideZoneWithMapConfig(tourKey, config), [tourKey, config]);
  return useController(tourKey, zone);
}
