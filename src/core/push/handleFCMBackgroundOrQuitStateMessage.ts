import { writeFCMTestLog } from '@/core/deviceReports';
import { queryClient, queryKeys } from '@/core/query';
import { store } from '@/core/store';
import { push } from '@/platform/push';
import { applyBadgeIncrement } from './applyBadgeIncrement';
import { parseFcmExtras } from './fcmExtras';
import { countHeadlessMessage } from './headlessCount';
import { onNotificationReceived } from './notificationReceived';

const { home, task } = queryKeys.unhandleDataCount;

const refresh = {
  home: () => void queryClient.invalidateQueries({ queryKey: home.toKey() }),
  task: () => void queryClient.invalidateQueries({ queryKey: task.toKey() }),
};

/** Registered once when the process starts, also when the system starts it only for a message. */
export function handleFCMBackgroundOrQuitStateMessage(): void {
  push.setBackgroundMessageHandler(async (message) => {
    const isHeadless = !store.getState().auth.token;
    void writeFCMTestLog('setBackgroundMessageHandler:', message, ', isHeadless:', isHeadless);
    const extras = parseFcmExtras(message);
    if (!extras) return;

    if (isHeadless) {
      await countHeadlessMessage(extras);
    } else {
      applyBadgeIncrement(extras, refresh);
      onNotificationReceived.tell(message);
    }
  });
}
