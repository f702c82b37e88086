import { badgeSlice, chatSlice, store, type ChatPartner } from '@/core/store';
import type { WebViewHandle } from '@/platform/webView/types';
import { writeChatLog } from '../writeChatLog';

interface ChatPageMessage {
  type?: unknown;
  payload?: unknown;
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;

/** What the chat page has said; nothing when it is no JSON. */
export function extractReceivedMessage(text: string): unknown {
  void writeChatLog('extractReceivedMessage msgStr ====> ', text);
  try {
    return JSON.parse(text) as unknown;
  } catch (error) {
    void writeChatLog('extractReceivedMessage error ====> ', String(error));
    return undefined;
  }
}

function toPartner(payload: unknown): ChatPartner | null {
  if (!isRecord(payload)) return null;
  const { userID, groupID } = payload as ChatPartner;
  return userID || groupID ? { userID, groupID } : null;
}

/** The page may be any version: what the app does not know or cannot use changes nothing. */
export function handleReceivedMessage(message: unknown) {
  if (!isRecord(message)) return;
  const { type, payload }: ChatPageMessage = message;
  const { setIsChatWebViewReady, setCurrentChatWith } = chatSlice.actions;
  if (type === 'IM_READY') {
    store.dispatch(setIsChatWebViewReady(payload === true));
  } else if (type === 'CHAT_WITH') {
    store.dispatch(setCurrentChatWith(toPartner(payload)));
  } else if (type === 'CHAT_UNREAD_COUNT') {
    const count = isRecord(payload) ? payload['count'] : undefined;
    if (typeof count === 'number' && Number.isInteger(count) && count >= 0) {
      store.dispatch(badgeSlice.actions.setChat(count));
    }
  }
}

type SentType = 'SWITCH_CHAT' | 'IM_CHANGE_LANGUAGE';

const packSentMessage = (type: SentType, payload: object) => ({
  type,
  payload,
  from: 'zt',
  timestamp: Date.now(),
});

export const sendMessageToIM = (webView: WebViewHandle, type: SentType, payload: object) =>
  webView.send(packSentMessage(type, payload));
