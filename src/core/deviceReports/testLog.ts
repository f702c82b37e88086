import { isTestBuild } from '@/core/config';
import { padZeroStart } from '@/core/texts';
import { createQueue } from '@/platform/queue';
import { storage } from '@/platform/storage';

const STORAGE_KEY = 'quendolark_teacher_test_log';
const MAX_LINES = 500;

/** Two lines can be written at one moment, and each must find the other. */
const inOrder = createQueue();

function getTimeStamp(): string {
  const now = new Date();
  const time = [now.getHours(), now.getMinutes(), now.getSeconds()].map((part) =>
    padZeroStart(part),
  );
  return `${time.join(':')}.${padZeroStart(now.getMilliseconds(), 3)}`;
}

/** The lines of the log, oldest first. */
export async function getTestLogs(): Promise<string[]> {
  if (!isTestBuild()) return [];
  try {
    const lines: unknown = JSON.parse((await storage.get(STORAGE_KEY)) ?? '[]');
    if (Array.isArray(lines)) return lines;
  } catch {
    // Damaged like a value that is no list.
  }
  await storage.remove(STORAGE_KEY);
  return [];
}

export async function clearTestLogs(): Promise<void> {
  if (isTestBuild()) await storage.remove(STORAGE_KEY);
}

/** A writer of lines with this tag; it writes only in builds that are meant for testing. */
export function getTestLogsWriter(tag: string): (...values: unknown[]) => Promise<void> {
  return async (...values) => {
    if (!isTestBuild()) return;
    const timeStamp = getTimeStamp();
    try {
      const text = values.map((value) =>
        typeof value === 'string' ? value : JSON.stringify(value),
      );
      const line = `${timeStamp} [${tag}] ${text.join(' ')}`;
      await inOrder(async () => {
        const lines = [...(await getTestLogs()), line].slice(-MAX_LINES);
        await storage.set(STORAGE_KEY, JSON.stringify(lines));
      });
    } catch {
      // The log never disturbs what it describes: a line that cannot be written is lost.
    }
  };
}

/** Push messages, and when the navigation becomes ready. */
export const writeFCMTestLog = getTestLogsWriter('FCM');

/** Takes the debug output of features and drops it. */
export function log(..._values: unknown[]): void {}
