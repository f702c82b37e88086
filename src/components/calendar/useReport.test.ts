import { throttle } from './useReport';

beforeEach(() => jest.useFakeTimers());

test('a burst of calls ends in one, with the last value', () => {
  const call = jest.fn();
  const later = throttle(call, 400);
  for (const value of [1, 2, 3]) {
    later(value);
    jest.advanceTimersByTime(399);
  }
  expect(call).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  expect(call.mock.calls).toEqual([[3]]);
});

test('a longest wait lets steady calls through', () => {
  const call = jest.fn();
  const later = throttle(call, 400, 1000);
  for (const value of [1, 2, 3, 4, 5]) {
    later(value);
    jest.advanceTimersByTime(300);
  }
  expect(call.mock.calls).toEqual([[5]]);
});
