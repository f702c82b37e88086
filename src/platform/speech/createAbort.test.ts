import { createAbort } from './createAbort';

test('whoever ends the recogniser goes on only after its end', async () => {
  jest.useFakeTimers();
  const listeners = new Set<() => void>();
  const abort = jest.fn();
  const end = createAbort({
    abort,
    addListener(_, listener) {
      listeners.add(listener);
      return { remove: () => listeners.delete(listener) };
    },
  });
  const log: string[] = [];
  const call = (name: string) => end().then(() => log.push(name));

  const both = [call('closed button'), call('new sentence')];
  await jest.advanceTimersByTimeAsync(400);
  expect(log).toEqual([]);
  for (const report of listeners) report();
  await Promise.all(both);
  expect(abort).toHaveBeenCalledTimes(1);

  // A recogniser that says nothing holds nobody up.
  void call('silent');
  await jest.advanceTimersByTimeAsync(500);
  expect(log).toEqual(['closed button', 'new sentence', 'silent']);
  expect(listeners.size).toBe(0);
});
