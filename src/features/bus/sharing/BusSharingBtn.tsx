import { lazy, Suspense } from 'react';

const StartSharing = lazy(async () => ({
  default: (await import('./StartSharing')).StartSharing,
}));

/** The header's button of the Bus screen, which does not wait for all that sharing takes. */
export const BusSharingBtn = () => (
  <Suspense>
    <StartSharing />
  </Suspense>
);
