import { useRef } from 'react';
import { Refusal } from '@/core/http';

/**
 * For what nobody may get twice. After a lost answer the next press first looks whether the record has been
 * stored since then, and sends it only if it has not.
 */
export function useSendOnce() {
  const unansweredSince = useRef<number>(undefined);
  return async (send: () => Promise<unknown>, hasArrived: (since: number) => Promise<boolean>) => {
    const since = unansweredSince.current;
    if (since !== undefined && (await hasArrived(since))) return;
    const start = Date.now();
    try {
      await send();
    } catch (error) {
      if (!(error instanceof Refusal)) unansweredSince.current ??= start;
      throw error;
    }
  };
}
