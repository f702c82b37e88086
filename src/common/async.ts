import { namespace } from './namespace';

export class TimeoutError extends Error {
  constructor() {
    super('Timeout');
  }
}

/** Fails when the operation takes longer; the operation itself goes on. */
export async function promiseTimeout<T>(operation: PromiseLike<T>, ms: number): Promise<T> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new TimeoutError()), ms);
  });
  try {
    return await Promise.race([operation, timeout]);
  } finally {
    clearTimeout(timer);
  }
}

/** Waits until the calls stop for a while, then runs the last one. */
export function debounce<Args extends unknown[]>(
  run: (...args: Args) => unknown,
  wait = 500,
): (...args: Args) => void {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args) => {
    clearTimeout(timer);
    timer = setTimeout(() => run(...args), wait);
  };
}

export const TaskStatus = namespace({ Fulfilled: 'fulfilled', Rejected: 'rejected' });

export type TaskResult<T> =
  | { status: typeof TaskStatus.Fulfilled; value: T; reason: null }
  | { status: typeof TaskStatus.Rejected; value: null; reason: unknown };

/** Runs tasks in order, so many at a time; stops at the first failure unless told to go on. */
export async function limitConcurrencyAsync<T>(
  tasks: readonly (() => PromiseLike<T> | T)[],
  { concurrencyLimit = 16, continueOnError = false } = {},
): Promise<TaskResult<T>[]> {
  if (!Array.isArray(tasks)) throw new Error('tasks must be an array');
  if (!Number.isInteger(concurrencyLimit) || concurrencyLimit < 1) {
    throw new Error('concurrencyLimit must be a positive integer');
  }
  const results: TaskResult<T>[] = [];
  const queue = [...tasks].entries();
  let hasFailed = false;

  async function work() {
    // The workers share one iterator: each takes the next task that nobody has taken yet.
    for (const [position, task] of queue) {
      if (hasFailed && !continueOnError) return;
      try {
        results[position] = { status: TaskStatus.Fulfilled, value: await task(), reason: null };
      } catch (reason) {
        hasFailed = true;
        if (!continueOnError) throw reason;
        results[position] = { status: TaskStatus.Rejected, value: null, reason };
      }
    }
  }
  await Promise.all(Array.from({ length: Math.min(concurrencyLimit, tasks.length) }, work));
  return results;
}

export function sleep(milliseconds: number): Promise<void> {
  return new Promise((resolve) => setTimeout(resolve, milliseconds));
}
