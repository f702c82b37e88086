import { useShouldShowChatTab } from '@/core/teacher';
import { RootTabsRoutes } from './tabs';

export function useRootTabsRoutes() {
  const hasChat = useShouldShowChatTab();
  return hasChat ? RootTabsRoutes : RootTabsRoutes.filter(({ name }) => name !== 'chat');
}
