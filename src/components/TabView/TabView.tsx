import type { ComponentType, ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import {
  TabView as PlatformTabView,
  type TabViewProps as PlatformProps,
} from 'react-native-tab-view';
import { hiddenPage } from '@/components/Pager/paging';
import type { TabViewTheme } from '@/components/tokens';
import { osName } from '@/core/appInfo';
import { analytics } from '@/platform/analytics';
import { crashReports } from '@/platform/crashReports';
import { clipped } from './clipped';
import { TabBar, type TabBarProps } from './TabBar';
import type { TabRoute } from './types';

export interface TabViewProps<Route extends TabRoute> extends Omit<
  PlatformProps<Route>,
  'onIndexChange' | 'renderTabBar' | 'swipeEnabled'
> {
  /** The caller keeps the index. */
  onIndexChange?: (index: number) => void;
  theme?: Partial<TabViewTheme>;
  /** Shown on the tabs with `showCustomBadge`. */
  customBadge?: ReactNode;
  containerStyle?: StyleProp<ViewStyle>;
  tabBarComponent?: ComponentType<TabBarProps<Route>>;
  renderTabBarItem?: TabBarProps<Route>['renderTabBarItem'];
}

/** Tabs that are built when first shown and change by a tap only, never by a swipe. */
export function TabView<Route extends TabRoute>({
  navigationState,
  onIndexChange,
  theme,
  customBadge,
  containerStyle,
  tabBarComponent: TabBarComponent = TabBar,
  renderTabBarItem,
  renderScene,
  ...props
}: TabViewProps<Route>) {
  const changeIndex = (index: number) => {
    onIndexChange?.(index);
    const title = navigationState.routes[index]?.title ?? '';
    crashReports.log(`Current tab: ${title}`);
    void analytics.logScreenView({ screen_name: title, screen_class: title });
  };
  return (
    <PlatformTabView
      // A browser would take the focus as well, and from whatever screen has just covered the tabs.
      keyboardDismissMode={osName === 'web' ? 'none' : 'auto'}
      lazy
      style={clipped}
      {...props}
      navigationState={navigationState}
      onIndexChange={changeIndex}
      renderScene={(scene) => (
        <View
          style={[styles.page, clipped]}
          {...(scene.route !== navigationState.routes[navigationState.index] && hiddenPage)}
        >
          {renderScene(scene)}
        </View>
      )}
      renderTabBar={(tabBarProps) => (
        <TabBarComponent
          {...tabBarProps}
          theme={theme}
          customBadge={customBadge}
          containerStyle={containerStyle}
          renderTabBarItem={renderTabBarItem}
        />
      )}
      swipeEnabled={false}
    />
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
