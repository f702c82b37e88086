import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { ComponentType, PropsWithChildren } from 'react';
import { homeGuideOrderOffset } from '@/features/home';
import { TabButton } from './TabButton';
import { TabItem } from './TabItem';
import { RootTabsRoutes } from './tabs';
import type { TabBadgeCounts } from './useBadge';

interface Parts {
  badge: TabBadgeCounts;
  TourGuideZone: ComponentType<PropsWithChildren<{ name: string; index: number }>>;
}

const getGuideIndex = (routeName: string) =>
  homeGuideOrderOffset.rootTab + 1 + RootTabsRoutes.findIndex(({ name }) => name === routeName);

/**
 * The options of each tab. The button draws the whole item: the navigator would draw an icon
 * twice, once for each state.
 */
export const genScreenOptions =
  ({ badge, TourGuideZone }: Parts) =>
  ({ route: { name } }: { route: { name: string } }): BottomTabNavigationOptions => {
    const count = badge[name as keyof TabBadgeCounts];
    return {
      headerShown: false,
      tabBarHideOnKeyboard: true,
      tabBarButton: (button) => (
        <TabButton {...button} routeName={name} count={count}>
          <TourGuideZone name={`tab_${name}`} index={getGuideIndex(name)}>
            <TabItem routeName={name} focused={button['aria-selected'] === true} count={count} />
          </TourGuideZone>
        </TabButton>
      ),
    };
  };
