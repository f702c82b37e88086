import type { CocCount, CocCountEntry } from '@/core/unread';
import type { CocBadge } from './types';

type Counted = 'leaveCount' | 'commentCount';

const countById = (counted: Counted, entries: readonly CocCountEntry[] = []) =>
  Object.fromEntries(entries.map((entry) => [entry.id, entry[counted]]));

/** How much of it waits in each class and club. */
export const buildCocBadge = (counted: Counted, counts?: CocCount): CocBadge => ({
  total: counts?.all[counted],
  classBadgeMap: countById(counted, counts?.classes),
  clubBadgeMap: countById(counted, counts?.clubs),
});
