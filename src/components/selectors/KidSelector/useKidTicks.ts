import { useState } from 'react';
import type { ChosenKid } from './types';

/** The kids that are ticked until OK, in the order of ticking, behind those of the caller. */
export function useKidTicks<Kid extends ChosenKid>(initKids: readonly Kid[]) {
  const [ticked, setTicked] = useState(initKids);
  const initIds = initKids.map(({ id }) => id).join();
  const [startIds, setStartIds] = useState(initIds);
  // The caller may make its list anew with each drawing, and the ticks must outlast that.
  if (startIds !== initIds) {
    setStartIds(initIds);
    setTicked(initKids);
  }
  const tickedIds = new Set(ticked.map(({ id }) => id));
  return {
    ticked,
    isTicked: ({ id }: ChosenKid) => tickedIds.has(id),
    add: (kids: readonly Kid[]) =>
      setTicked((was) => {
        const ids = new Set(was.map(({ id }) => id));
        return [...was, ...kids.filter(({ id }) => !ids.has(id))];
      }),
    remove: (kidIds: readonly number[]) => {
      const ids = new Set(kidIds);
      setTicked((was) => was.filter(({ id }) => !ids.has(id)));
    },
    reset: () => setTicked(initKids),
  };
}
