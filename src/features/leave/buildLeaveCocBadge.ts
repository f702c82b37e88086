import { buildCocBadge } from '@/components/selectors/ClassSelector';
import type { CocCount } from '@/core/unread';

/** How many leave contacts wait in each class and club. */
export const buildLeaveCocBadge = (counts?: CocCount) => buildCocBadge('leaveCount', counts);
