import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, type RefObject } from 'react';
import { onBackKey } from '@/platform/backKey';
import type { WebViewHandle } from '@/platform/webView/types';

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
