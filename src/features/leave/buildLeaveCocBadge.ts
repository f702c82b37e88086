import type { CocBadge } from '@/components/selectors/ClassSelector';
import type { CocCount, CocCountEntry } from '@/core/unread';

const countById = (entries: readonly CocCountEntry[] = []) =>
  Object.fromEntries(entries.map(({ id, leaveCount }) => [id, leaveCount]));

/** How many leave contacts wait in each class and club. */
export const buildLeaveCocBadge = (counts?: CocCount): CocBadge => ({
  total: counts?.all.leaveCount,
  classBadgeMap: countById(counts?.classes),
  clubBadgeMap: countById(counts?.clubs),
});
