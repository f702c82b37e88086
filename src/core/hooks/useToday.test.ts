import { renderHook } from '@testing-library/react-native';
import { useToday } from './useToday';

afterEach(() => jest.useRealTimers());

test('changes with the first redraw of another day', async () => {
  jest.useFakeTimers({ now: new Date('2026-03-31T08:15:00') });
  const { result, rerender } = await renderHook(() => useToday());
  const lastDay = result.current;
  expect(lastDay).toEqual(new Date('2026-03-31T00:00:00'));

  jest.setSystemTime(new Date('2026-03-31T23:59:59'));
  await rerender(undefined);
  expect(result.current).toBe(lastDay);
  jest.setSystemTime(new Date('2026-04-01T00:00:00'));
  await rerender(undefined);
  expect(result.current).toEqual(new Date('2026-04-01T00:00:00'));
});
