import { useEffect, useEffectEvent } from 'react';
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
