import { asyncThrottle } from './asyncThrottle';

beforeEach(() => jest.useFakeTimers());

test('one write at a time, a pause after each, and the last value wins', async () => {
  const log: string[] = [];
  const start = Date.now();
  const write = asyncThrottle(
    async (value: number) => {
      log.push(`${Date.now() - start}: ${value}`);
      await new Promise((resolve) => setTimeout(resolve, 700));
      if (value === 1) throw new Error('full');
    },
    { onError: (error) => log.push(String(error)) },
  );
  write(1);
  write(2);
  await jest.advanceTimersByTimeAsync(300);
  write(3);
  await jest.advanceTimersByTimeAsync(5000);
  write(4);
  await jest.advanceTimersByTimeAsync(5000);

  expect(log).toEqual(['0: 1', 'Error: full', '1700: 3', '5300: 4']);
});
