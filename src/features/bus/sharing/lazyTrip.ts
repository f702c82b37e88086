import { lazyPart } from '@/components/lazyScreen';

/**
 * The dialog that starts a trip, its service, the realtime database and the screen that ends it: few
 * sessions ever need them.
 */
export async function fetchTrip() {
  const [trip] = await Promise.all([import('./trip'), import('../screens/BusLocation')]);
  return trip;
}

const Nothing = () => null;

export const SharedBusBall = lazyPart(() => fetchTrip().then((it) => it.SharedBusBall), {
  Placeholder: Nothing,
  Failed: Nothing,
});
