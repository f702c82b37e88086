import { useEffect, type RefObject } from 'react';
import { useSelector } from '@/core/store';
import { useLang } from '@/i18n';
import type { WebViewHandle } from '@/platform/webView/types';
import { sendMessageToIM } from './messages';

/** Keeps the chat page in the language of the app. */
export function useLangManager(webView: RefObject<WebViewHandle | null>) {
  const isReady = useSelector(({ chat }) => chat.isChatWebViewReady);
  const lang = useLang();

  useEffect(() => {
    if (isReady && webView.current) {
      sendMessageToIM(webView.current, 'IM_CHANGE_LANGUAGE', { lang });
    }
  }, [isReady, lang, webView]);
}
