import { useEffect, type RefObject } from 'react';
import { chatSlice, useDispatch, useSelector } from '@/core/store';
import { useLang } from '@/i18n';
import type { WebViewHandle } from '@/platform/webView/types';
import { extractReceivedMessage, handleReceivedMessage, sendMessageToIM } from './messages';

const listen = (text: string) => handleReceivedMessage(extractReceivedMessage(text));

/** Keeps the chat page in the language of the app. */
function useLangManager(webView: RefObject<WebViewHandle | null>) {
  const isReady = useSelector(({ chat }) => chat.isChatWebViewReady);
  const lang = useLang();

  useEffect(() => {
    if (isReady && webView.current) {
      sendMessageToIM(webView.current, 'IM_CHANGE_LANGUAGE', { lang });
    }
  }, [isReady, lang, webView]);
}

/** Listens to the chat page, and has it follow the app's language and pressed notifications. */
export function useWebViewMessaging(webView: RefObject<WebViewHandle | null>) {
  const { isChatWebViewReady, switchChatWith } = useSelector(({ chat }) => chat);
  const dispatch = useDispatch();

  useEffect(() => {
    const { userID, groupID } = switchChatWith ?? {};
    if (!isChatWebViewReady || !webView.current || !(userID || groupID)) return;
    sendMessageToIM(webView.current, 'SWITCH_CHAT', { userID, groupID });
    dispatch(chatSlice.actions.setSwitchChatWith(null));
  }, [isChatWebViewReady, switchChatWith, webView, dispatch]);
  useLangManager(webView);

  return listen;
}
