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
export { getMessageTarget, useUserUnhandledDataCountQuery } from './useUserUnhandledDataCountQuery';
export {
  refreshHomeCounts,
  refreshOldHomeCounts,
  refreshTaskCount,
  refreshUserCount,
} from './refreshCounts';
export { useHomeUnhandledDataCountQuery } from './useHomeUnhandledDataCountQuery';
export { sumBadgeCount, useLauncherBadge } from './useLauncherBadge';
export { useTaskUnreadCountQuery } from './useTaskUnreadCountQuery';
