export { ScreenCode, usePrepareScreen } from './screenCode';
export { TabActions } from './TabActions';
// All of it, so that features can extend `Routes` under this room's name.
export type * from './types';
export { useIsLeaving, useLeaveScreen, withoutFinished } from './useLeaveScreen';
export { useIsGoingBack, useNavigation, useUnAuthNavigation } from './useNavigation';
export { useRouteParams } from './useRouteParams';
