import { useRef } from 'react';
import type { Coordinate } from '@/platform/map/types';

export type FitToCoordinates = (
  coordinates: readonly Coordinate[],
  options?: { animated?: boolean },
) => void;

/** Fits the map by itself, except while the user moves it. */
export function useAutoFitElements(fitToCoordinates: FitToCoordinates) {
  const isEnabled = useRef(true);
  return {
    autoFit(coordinates: readonly Coordinate[]) {
      if (isEnabled.current) fitToCoordinates(coordinates, { animated: true });
    },
    disableAutoFit() {
      isEnabled.current = false;
    },
    enableAutoFit() {
      isEnabled.current = true;
    },
  };
}
