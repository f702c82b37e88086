import { isIos } from '@/core/appInfo';
import { CurrentConfig } from '@/core/config';
import { openLink } from '@/core/openLink';
import type { LoadRequest } from '@/platform/webView/types';

/** "https://chat.example.jp.evil.com" begins like the chat's address, too. */
function isOfChat(url: string): boolean {
  const { CHAT_SERVER } = CurrentConfig;
  if (!url.startsWith(CHAT_SERVER)) return false;
  return CHAT_SERVER.endsWith('/') || /^([/?#]|$)/.test(url.slice(CHAT_SERVER.length));
}

/** Decides whether the web view loads an address itself: on iOS other sites open in the browser. */
export function useExternalLinkHandler() {
  return ({ url, isLink }: LoadRequest): boolean => {
    if (!isIos || !isLink || isOfChat(url)) return true;
    openLink(url);
    return false;
  };
}
