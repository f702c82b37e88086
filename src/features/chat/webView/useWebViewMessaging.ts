import { useEffect, type RefObject } from 'react';
import { chatSlice, useDispatch, useSelector } from '@/core/store';
import type { WebViewHandle } from '@/platform/webView/types';
import { extractReceivedMessage, handleReceivedMessage, sendMessageToIM } from './messages';

const listen = (text: string) => handleReceivedMessage(extractReceivedMessage(text));

/** Listens to the chat page, and has it open the chat that a pressed notification asks for. */
export function useWebViewMessaging(webView: RefObject<WebViewHandle | null>) {
  const { isChatWebViewReady, switchChatWith } = useSelector(({ chat }) => chat);
  const dispatch = useDispatch();

  useEffect(() => {
    const { userID, groupID } = switchChatWith ?? {};
    if (!isChatWebViewReady || !webView.current || !(userID || groupID)) return;
    sendMessageToIM(webView.current, 'SWITCH_CHAT', { userID, groupID });
    dispatch(chatSlice.actions.setSwitchChatWith(null));
  }, [isChatWebViewReady, switchChatWith, webView, dispatch]);

  return listen;
}
