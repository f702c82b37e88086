import { debounce, limitConcurrencyAsync, promiseTimeout } from './async';
import { EventEmitterLite } from './events';

beforeEach(() => {
  jest.useFakeTimers();
});

test('an operation has only so much time', async () => {
  const endless = promiseTimeout(new Promise(() => {}), 3000);
  jest.advanceTimersByTime(3000);
  await expect(endless).rejects.toThrow(/^Timeout$/);
  await expect(endless.catch(String)).resolves.toBe('Error: Timeout');

  await expect(promiseTimeout(Promise.resolve(1), 3000)).resolves.toBe(1);
  await expect(promiseTimeout(Promise.reject(new Error('offline')), 3000)).rejects.toThrow(
    'offline',
  );
  expect(jest.getTimerCount()).toBe(0);
});

test('of a burst of calls only the last one runs', () => {
  const run = jest.fn();
  const debounced = debounce(run);
  debounced(1);
  jest.advanceTimersByTime(499);
  debounced(2);
  jest.advanceTimersByTime(499);
  expect(run).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(run.mock.calls).toEqual([[2]]);
});

describe('tasks side by side', () => {
  const broken = new Error('broken');
  const started: string[] = [];
  const task = (name: string, ms: number, error?: Error) => () => {
    started.push(name);
    return new Promise<string>((resolve, reject) => {
      setTimeout(() => (error ? reject(error) : resolve(name)), ms);
    });
  };
  const tasks = [task('a', 30), task('b', 10, broken), task('c', 10)];

  beforeEach(() => {
    started.length = 0;
  });

  test('no task begins after a failure', async () => {
    const results = limitConcurrencyAsync(tasks, { concurrencyLimit: 2 });
    await Promise.all([expect(results).rejects.toBe(broken), jest.runAllTimersAsync()]);
    expect(started).toEqual(['a', 'b']);
  });

  test('with `continueOnError` every task has its result in its place', async () => {
    const results = limitConcurrencyAsync(tasks, { concurrencyLimit: 2, continueOnError: true });
    expect(started).toEqual(['a', 'b']);
    await jest.runAllTimersAsync();
    await expect(results).resolves.toEqual([
      { status: 'fulfilled', value: 'a', reason: null },
      { status: 'rejected', value: null, reason: broken },
      { status: 'fulfilled', value: 'c', reason: null },
    ]);
  });

  test('a limit below one is refused', async () => {
    const message = 'concurrencyLimit must be a positive integer';
    await expect(limitConcurrencyAsync(tasks, { concurrencyLimit: 0 })).rejects.toThrow(message);
  });
});

test('an event reaches each listener once, whatever the others do', async () => {
  const emitter = new EventEmitterLite();
  const calls: unknown[][] = [];
  const listener = (...args: unknown[]) => calls.push(args);
  emitter.on('saved', () => {
    throw new Error('broken');
  });
  emitter.on('saved', () => Promise.reject(new Error('offline')));
  emitter.on('saved', listener);
  emitter.on('saved', listener);
  emitter.emit('saved', 1, 2);
  expect(calls).toEqual([[1, 2]]);

  emitter.remove('saved');
  emitter.emit('saved', 3);
  expect(calls).toHaveLength(1);
  expect(emitter._has('saved')).toBe(false);
});
