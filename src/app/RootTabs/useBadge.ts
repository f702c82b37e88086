import { type BadgeState, type RootState, shallowEqual, useSelector } from '@/core/store';

/** The counts under the names of the tabs, and those that make up the one of Home. */
export type TabBadgeCounts = Omit<BadgeState, 'home'> & BadgeState['home'] & { home: number };

export const badgeSelector = ({ badge }: RootState) => badge;

export function useBadge(): TabBadgeCounts {
  const badge = useSelector(badgeSelector, shallowEqual);
  const counts = Object.values(badge.home);
  return { ...badge, ...badge.home, home: counts.reduce((sum, count) => sum + count, 0) };
}
