import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { ComponentType, PropsWithChildren } from 'react';
import { homeGuideOrderOffset } from '@/features/home';
import { TabItem, tabTitles } from './TabItem';
import { RootTabsRoutes } from './tabs';
import type { TabBadgeCounts } from './useBadge';

interface Parts {
  badge: TabBadgeCounts;
  TourGuideZone: ComponentType<PropsWithChildren<{ name: string; index: number }>>;
}

const getGuideIndex = (routeName: string) =>
  homeGuideOrderOffset.rootTab + 1 + RootTabsRoutes.findIndex(({ name }) => name === routeName);

/** The options of each tab; its icon is the whole item, label included. */
export const genScreenOptions =
  ({ badge, TourGuideZone }: Parts) =>
  ({ route: { name } }: { route: { name: string } }): BottomTabNavigationOptions => ({
    headerShown: false,
    tabBarHideOnKeyboard: true,
    tabBarShowLabel: false,
    tabBarAccessibilityLabel: tabTitles[name],
    tabBarIcon: ({ focused, color }) => (
      <TourGuideZone name={`tab_${name}`} index={getGuideIndex(name)}>
        <TabItem
          routeName={name}
          focused={focused}
          color={color}
          count={badge[name as keyof TabBadgeCounts]}
        />
      </TourGuideZone>
    ),
  });
