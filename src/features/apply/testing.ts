import { nursery } from '@/testing/nursery';
import { log } from '@/testing/operationLog';

/** What the ended entries of the operation log say. */
export const logged = () =>
  log.mock.calls.flatMap(([{ endContent }]) => {
    if (!endContent) return [];
    // The payload for developers says the same again.
    const { __dev__, ...content } = JSON.parse(endContent);
    return __dev__ ? [content] : [];
  });

type Snap = (typeof nursery.data.applySnaps)[0];

/** An application of the principal's institution for an item, by the item's code. */
export function findSnap(code: number, isWanted: (snap: Snap) => boolean) {
  const { applyRecords, applySnaps } = nursery.data;
  const own = applyRecords.filter(({ groupId }) => groupId === 30_100 + code);
  const snap = applySnaps.find((it) => own.some(({ id }) => id === it.recordId) && isWanted(it));
  const record = own.find(({ id }) => id === snap?.recordId);
  const kid = nursery.data.kids.find(({ id }) => id === snap?.kidId);
  if (!snap || !record || !kid) throw new Error('There is no such application.');
  return { snap, record, kid };
}
