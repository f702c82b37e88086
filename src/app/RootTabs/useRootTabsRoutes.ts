import { useShouldShowChatTab } from '@/core/context';
import { RootTabsRoutes } from './tabs';

export function useRootTabsRoutes() {
  const hasChat = useShouldShowChatTab();
  return hasChat ? RootTabsRoutes : RootTabsRoutes.filter(({ name }) => name !== 'chat');
}
