import { createContext } from 'react';
import type { Tours } from './createTours';

type Operations = Tours['operations'];

/** Outside of a provider no tour can start, and nothing else is there. */
export const TourGuideContext = createContext<Partial<Operations> & Pick<Operations, 'canStart'>>({
  canStart: () => false,
});
