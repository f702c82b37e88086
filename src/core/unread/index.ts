export {
  getHomeUnhandledDataCount,
  getMessageSMCount,
  getUnreadCount,
  type MessageTarget,
} from './api';
export {
  addCount,
  buildCocCount,
  buildCocInitCount,
  type CocCount,
  type CocCountEntry,
} from './cocCount';
export { getMessageTarget } from './getMessageTarget';
export {
  refreshHomeCounts,
  refreshOldHomeCounts,
  refreshTaskCount,
  refreshUserCount,
} from './refreshCounts';
export { sumBadgeCount } from './sumBadgeCount';
export { useHomeUnhandledDataCountQuery } from './useHomeUnhandledDataCountQuery';
export { useLauncherBadge } from './useLauncherBadge';
export { useTaskUnreadCountQuery } from './useTaskUnreadCountQuery';
export { useUserUnhandledDataCountQuery } from './useUserUnhandledDataCountQuery';
