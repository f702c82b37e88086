import { useEffect, useEffectEvent } from 'react';
import { type QueryKey, queryClient } from '@/core/query';
import { createListeners } from '@/platform/listeners';
import type { PushMessage } from '@/platform/push/types';
import { type FcmExtras, parseFcmExtras } from './fcmExtras';

/** Every push message that arrives while a session is loaded. */
export const onNotificationReceived = createListeners<[PushMessage]>();

/** Calls back for every push message while the screen is open. */
export function useNotificationReceived(
  callback: (extras: FcmExtras, message: PushMessage) => void,
): void {
  const tell = useEffectEvent((message: PushMessage) => {
    const extras = parseFcmExtras(message);
    if (extras) callback(extras, message);
  });
  useEffect(() => onNotificationReceived.add((message) => tell(message)), []);
}

/** Every open screen of a feature hears of a message, and one of them is enough to read again. */
const answered = new WeakSet<PushMessage>();

/** Reads again what the messages of the category concern, while the screen is open. */
export function useRefreshOnPush(category: FcmExtras['category'], keys: readonly QueryKey[]) {
  useNotificationReceived((extras, message) => {
    if (extras.category !== category || answered.has(message)) return;
    answered.add(message);
    for (const queryKey of keys) void queryClient.invalidateQueries({ queryKey });
  });
}
