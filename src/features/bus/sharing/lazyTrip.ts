import { lazyPart } from '@/components/lazyScreen';

/** The dialog that starts a trip, its service and the realtime database: few sessions ever need them. */
export const fetchTrip = () => import('./trip');

const Nothing = () => null;

export const SharedBusBall = lazyPart(() => fetchTrip().then((it) => it.SharedBusBall), {
  Placeholder: Nothing,
  Failed: Nothing,
});
