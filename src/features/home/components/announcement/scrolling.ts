import type { PropsWithChildren } from 'react';

/** Of the belt that moves an announcement; 0 stands still. */
export type BeltProps = PropsWithChildren<{ distance: number }>;

/** The beginning can be read before it leaves. */
export const START_DELAY = 3000;

/** At 50 points a second. */
export const getDuration = (distance: number) => (distance / 50) * 1000;
