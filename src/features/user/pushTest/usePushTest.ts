import { useEffect, useRef } from 'react';
import { useNotificationReceived } from '@/core/push';
import { createPushTest } from './createPushTest';
import { exactly } from './log';
import type { OnProgress } from './types';

/** Gives the start of a run. A test message that arrives after its end is still good news. */
export function usePushTest(onProgress: OnProgress) {
  const lastRun = useRef<ReturnType<typeof createPushTest>>(undefined);
  useEffect(() => () => lastRun.current?.stop(), []);

  useNotificationReceived(({ category }) => {
    if (category !== 'test') return;
    lastRun.current?.close(exactly({ 操作に成功しました: 'onNotificationReceived' }));
    onProgress('resolve', { rest: 0, res: 'RECEIVED' });
  });

  return async () => {
    lastRun.current = createPushTest(onProgress);
    await lastRun.current.start();
  };
}
