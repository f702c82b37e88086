import { useEffect, useRef, useSyncExternalStore } from 'react';
import { useWindowDimensions } from 'react-native';
import { sleep } from '@/common/async';
import type { Tours } from './createTours';
import { Overlay, type OverlayHandle } from './Overlay';
import { getHighlight } from './places';
import type { OverlaySettings, TourGuideStep } from './types';

export interface TourOverlayProps extends OverlaySettings {
  tours: Tours;
  verticalOffset?: number;
}

/** Lets a list come to rest before its rows are measured. */
const SETTLE_MS = 100;

/** Draws the current tour and moves the highlight from step to step. */
export function TourOverlay({ tours, verticalOffset = 0, ...settings }: TourOverlayProps) {
  const shown = useSyncExternalStore(tours.shown.subscribe, tours.shown.get);
  const { tourKey, currentStep } = shown;
  const visible = currentStep !== undefined;
  const overlay = useRef<OverlayHandle>(null);
  const window = useWindowDimensions();

  useEffect(() => {
    if (!visible) tours.operations.getEventEmitter().get(tourKey)?.stop.tell();
  }, [tours, tourKey, visible]);

  useEffect(() => {
    if (!currentStep) return undefined;
    let isCurrent = true;
    async function move(step: TourGuideStep) {
      try {
        await step.moveIntoView?.();
      } catch {
        // The zone is measured where it stands.
      }
      await sleep(SETTLE_MS);
      const rect = isCurrent ? await step.target.measure() : undefined;
      if (!isCurrent) return;
      const highlight = rect && getHighlight(rect, verticalOffset);
      if (highlight) await overlay.current?.animateMove(highlight);
      // The zone has gone while its turn came.
      if (!rect) tours.next();
    }
    void move(currentStep);
    return () => {
      isCurrent = false;
    };
    // Turning the device moves the controls, too.
  }, [tours, tourKey, currentStep, verticalOffset, window.width, window.height]);

  if (!currentStep) return null;
  return (
    <Overlay
      ref={overlay}
      {...settings}
      {...shown}
      currentStep={currentStep}
      next={tours.next}
      prev={tours.prev}
      stop={tours.operations.stop}
    />
  );
}
