import { BusLimit } from '@/common/constant/buses';
import type { KidBus } from '@/core/records/buses';
import { BusTag, type LeaveBusChoice } from '@/core/records/leave';

const directions = [
  { tag: BusTag.Go, trips: [BusLimit.Go, BusLimit.GoAndLeave] },
  { tag: BusTag.Leave, trips: [BusLimit.Leave, BusLimit.GoAndLeave] },
] as const;

/** The rides to decide: those that the kid has now, each as it was decided before. */
export const computeBusList = (
  choices: readonly LeaveBusChoice[],
  kidBuses: readonly KidBus[],
): LeaveBusChoice[] =>
  kidBuses.map(({ id, name, busLimit }) => {
    const stored = choices.find(({ busId }) => busId === id);
    return {
      busId: id,
      busName: name,
      byBusList: directions
        .filter(({ trips }) => trips.some((trip) => trip === busLimit))
        .map(({ tag }) => ({
          tag,
          isByBus: stored?.byBusList.find((ride) => ride.tag === tag)?.isByBus,
        })),
    };
  });
