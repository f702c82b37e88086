import { useState } from 'react';
import { push } from '@/platform/push';
import { describeError } from './describeError';
import { startLog } from './startLog';
import type { PushTestResult } from './types';

/** Renews the device's push token, which the service then has to learn by another run. */
export function useRepair(setResult: (result: PushTestResult) => void) {
  const [isRepairing, setIsRepairing] = useState(false);

  async function repair(): Promise<boolean> {
    const endLog = startLog('プッシュ通知テスト修復', { operation: 'Fix Started' });
    setIsRepairing(true);
    try {
      await push.deleteToken();
      const getInstanceId = await push.getToken();
      void endLog({ unregister: true, getInstanceId });
      setResult('TRY_FIX_SUCCESS');
      return true;
    } catch (error) {
      void endLog({ err: describeError(error) });
      setResult('TRY_FIX_ERROR');
      return false;
    } finally {
      setIsRepairing(false);
    }
  }
  return { isRepairing, repair };
}
