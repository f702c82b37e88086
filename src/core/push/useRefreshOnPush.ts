import { type QueryKey, queryClient } from '@/core/query';
import type { PushMessage } from '@/platform/push/types';
import type { FcmExtras } from './fcmExtras';
import { useNotificationReceived } from './notificationReceived';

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
