export type { RouteName } from './routeNames';
export { TabActions } from './TabActions';
export type { Navigation, RouteEntry, Routes } from './types';
export { useNavigation, useUnAuthNavigation } from './useNavigation';
export { useRouteParams } from './useRouteParams';
