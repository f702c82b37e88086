import type { TourGuideStep } from './types';

/** The steps of one tour by their names. */
export type Steps = ReadonlyMap<string, TourGuideStep>;

function findNearest(steps: Steps, isNearer: (a: number, b: number) => boolean, from?: number) {
  let nearest: TourGuideStep | undefined;
  for (const step of steps.values()) {
    if (from !== undefined && !isNearer(from, step.order)) continue;
    if (!nearest || isNearer(step.order, nearest.order)) nearest = step;
  }
  return nearest;
}

const isLower = (a: number, b: number) => a < b;
const isHigher = (a: number, b: number) => a > b;

export const getFirstStep = (steps: Steps) => findNearest(steps, isLower);
export const getLastStep = (steps: Steps) => findNearest(steps, isHigher);
export const getNextStep = (steps: Steps, { order }: TourGuideStep) =>
  findNearest(steps, isLower, order);
export const getPrevStep = (steps: Steps, { order }: TourGuideStep) =>
  findNearest(steps, isHigher, order);
