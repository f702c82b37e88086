import { writeFCMTestLog } from '@/core/deviceReports';
import { refreshHomeCounts, refreshTaskCount } from '@/core/unread/refreshCounts';
import { createQueue } from '@/platform/queue';
import { storage } from '@/platform/storage';
import type { FcmExtras } from './fcmExtras';

const STORAGE_KEY = 'quendolark_teacher_fcm_headless_received_msg_cnt_key';

/** Messages that arrived while no session was loaded. */
interface HeadlessMsgCnt {
  daily: number;
  task: number;
  chat: number;
}

const toCount = (value: unknown) =>
  typeof value === 'number' && Number.isInteger(value) && value > 0 ? value : 0;

async function read(): Promise<HeadlessMsgCnt> {
  const text = (await storage.get(STORAGE_KEY)) ?? '{}';
  let stored: Partial<Record<keyof HeadlessMsgCnt, unknown>> | null = null;
  try {
    stored = JSON.parse(text);
  } catch {
    // Damaged: the count starts anew.
  }
  return {
    daily: toCount(stored?.daily),
    task: toCount(stored?.task),
    chat: toCount(stored?.chat),
  };
}

const inOrder = createQueue();

/** Two messages can arrive at one moment, and each must find the count that the other left. */
async function change(update: (count: HeadlessMsgCnt) => HeadlessMsgCnt): Promise<void> {
  try {
    await inOrder(async () => {
      await storage.set(STORAGE_KEY, JSON.stringify(update(await read())));
    });
  } catch {
    // The next session asks the server for its counts once they are no longer fresh.
  }
}

/** Remembers a message for the next session, which knows nothing of it. */
export function countHeadlessMessage({ category }: FcmExtras): Promise<void> {
  return change((count) => {
    const next = {
      daily: count.daily + (category === 'daily' ? 1 : 0),
      task: count.task + (category === 'task' ? 1 : 0),
      chat: count.chat + (category === 'chat' ? 1 : 0),
    };
    void writeFCMTestLog('handleReceivedMessageForAppDead:', next);
    return next;
  });
}

/** Asks for the counts that messages have changed since the last session. */
export function consumeHeadlessCount(): Promise<void> {
  const startedAt = Date.now();
  return change((count) => {
    void writeFCMTestLog('refreshBadgeCountForHeadless:', count);
    if (count.daily > 0) void refreshHomeCounts(startedAt);
    if (count.task > 0) void refreshTaskCount(startedAt);
    return { ...count, daily: 0, task: 0 };
  });
}
