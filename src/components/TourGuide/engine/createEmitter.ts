import { createListeners } from '@/platform/listeners';
import type { TourGuideStep } from './types';

/** What one tour tells: its start, each change of its step (nothing at the end), and its end. */
export const createEmitter = () => ({
  start: createListeners(),
  stepChange: createListeners<[step?: TourGuideStep]>(),
  stop: createListeners(),
});

export type TourGuideEmitter = ReturnType<typeof createEmitter>;
