import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type RefObject } from 'react';
import { isIos } from '@/core/appInfo';
import { CurrentConfig } from '@/core/config';
import { openLink } from '@/core/openLink';
import { onBackKey } from '@/platform/backKey';
import type { WebViewHandle, LoadRequest } from '@/platform/webView/types';

/** While the chat is open, the back key first takes the steps back inside its page. */
export function useWebViewBackHandler(webView: RefObject<WebViewHandle | null>) {
  const canGoBack = useRef(false);
  const isFocused = useIsFocused();

  useEffect(() => {
    if (!isFocused) return undefined;
    return onBackKey(() => {
      if (!canGoBack.current || !webView.current) return false;
      webView.current.goBack();
      return true;
    });
  }, [isFocused, webView]);

  return (next: boolean) => {
    canGoBack.current = next;
  };
}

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
