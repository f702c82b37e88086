import { act, fireEvent, screen } from '@testing-library/react-native';
import { ROW_HEIGHT } from './WheelPicker/sizes';

/** What each wheel shows under its band. */
export const readWheels = () =>
  screen.getAllByRole('adjustable').map((wheel) => wheel.props['aria-valuetext']);

/** Turns a wheel over rows, and lets it settle unless told otherwise. */
export async function turn(rows: number[], { wheel = 0, settles = true } = {}) {
  const list = screen.getAllByTestId('Wheel__rows')[wheel];
  if (!list) throw new Error(`There is no wheel ${wheel}.`);
  for (const row of rows) {
    const nativeEvent = { contentOffset: { x: 0, y: row * ROW_HEIGHT } };
    await fireEvent.scroll(list, { nativeEvent });
  }
  if (settles) await act(() => jest.advanceTimersByTime(100));
}
