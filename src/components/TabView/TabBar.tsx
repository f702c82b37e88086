import type { ReactElement, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import {
  TabBar as PlatformTabBar,
  TabBarItem as PlatformTabBarItem,
  type TabBarItemProps as PlatformItemProps,
  type TabBarProps as PlatformProps,
} from 'react-native-tab-view';
import { Badge } from '@/components/Badge';
import { componentStyle, type TabViewTheme } from '@/components/tokens';
import { useTranslate } from '@/i18n';
import { TabBarLabel, type TabBarLabelProps } from './TabBarLabel';
import type { TabRoute } from './types';

type KeyedItemProps<Route extends TabRoute> = PlatformItemProps<Route> & { key: string };

export interface TabBarProps<Route extends TabRoute> extends PlatformProps<Route> {
  theme?: Partial<TabViewTheme>;
  customBadge?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  renderTabBarItem?: (props: KeyedItemProps<Route>) => ReactElement;
}

export const TabBarItem = <Route extends TabRoute>(props: PlatformItemProps<Route>) => (
  <PlatformTabBarItem {...props} />
);

const renderItem = <Route extends TabRoute>({ key, ...props }: KeyedItemProps<Route>) => (
  <TabBarItem key={key} {...props} />
);

export function TabBar<Route extends TabRoute>({
  theme,
  customBadge,
  containerStyle,
  renderTabBarItem = renderItem,
  options,
  ...props
}: TabBarProps<Route>) {
  const translate = useTranslate();
  const { indicatorBgColor, activeColor, inactiveColor } = {
    ...componentStyle.tabView.default,
    ...theme,
  };
  const withLabels = Object.fromEntries(
    props.navigationState.routes.map((route) => [
      route.key,
      {
        ...options?.[route.key],
        accessibilityLabel: [translate(route.title), route.badge].filter(Boolean).join(' '),
        // The platform's own place for a badge is the tab's corner, far from the title on a tablet.
        label: (label: TabBarLabelProps) => (
          <View>
            <TabBarLabel {...label} />
            <View style={styles.badge}>
              {route.showCustomBadge && customBadge ? customBadge : <Badge value={route.badge} />}
            </View>
          </View>
        ),
      },
    ]),
  );
  return (
    <PlatformTabBar
      {...props}
      options={withLabels}
      renderTabBarItem={renderTabBarItem}
      indicatorStyle={{ backgroundColor: indicatorBgColor }}
      style={[styles.bar, containerStyle]}
      activeColor={activeColor}
      inactiveColor={inactiveColor}
    />
  );
}

const styles = StyleSheet.create({
  bar: { backgroundColor: 'white', elevation: 0.5 },
  badge: { position: 'absolute', top: -9, left: '100%' },
});
