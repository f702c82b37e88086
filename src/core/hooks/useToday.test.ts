import { act, renderHook } from '@testing-library/react-native';
import { useToday } from './useToday';

test('a screen left open sees midnight pass, and the day on which it comes back', async () => {
  jest.useFakeTimers({ now: new Date('2026-03-31T23:58:30') });
  const { result } = await renderHook(() => useToday());
  const lastDay = result.current;
  expect(lastDay).toEqual(new Date('2026-03-31T00:00'));
  await act(async () => jest.advanceTimersByTime(89_999));
  expect(result.current).toBe(lastDay);
  await act(async () => jest.advanceTimersByTime(1));
  expect(result.current).toEqual(new Date('2026-04-01T00:00'));

  // In the background no timer runs.
  jest.setSystemTime(new Date('2026-04-03T07:30'));
  await act(async () => window.device.appState.set('background'));
  await act(async () => window.device.appState.set('active'));
  expect(result.current).toEqual(new Date('2026-04-03T00:00'));
});
