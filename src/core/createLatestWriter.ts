import { crashReports } from '@/platform/crashReports';

/**
 * Writes one value after another; of those that come while a write runs, only the last is written.
 * A write that fails is given up: the next change writes everything again.
 */
export function createLatestWriter<Value>(name: string, write: (value: Value) => Promise<unknown>) {
  let waiting: { value: Value } | undefined;
  let isWriting = false;

  return async (value: Value): Promise<void> => {
    waiting = { value };
    if (isWriting) return;
    isWriting = true;
    // Several changes of one turn make one write.
    await Promise.resolve();
    while (waiting) {
      const { value: latest } = waiting;
      waiting = undefined;
      try {
        await write(latest);
      } catch (error) {
        crashReports.log(`${name}: not written, ${String(error)}`);
      }
    }
    isWriting = false;
  };
}
