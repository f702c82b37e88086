export { TabBar, TabBarItem, type TabBarProps } from './TabBar';
export { TabBarLabel } from './TabBarLabel';
export { TabView, type TabViewProps } from './TabView';
export type { TabRoute } from './types';
export { useTabIndex } from './useTabIndex';
