import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { store } from '@/core/store';
import { Button, clickOnce, type ButtonProps } from '.';

const onPress = jest.fn();
const SaveButton = (props: ButtonProps) => (
  <Provider store={store}>
    <Button title="Save" onPress={onPress} {...props} />
  </Provider>
);
const press = () => fireEvent.press(screen.getByRole('button', { name: 'Save' }));
const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));

beforeEach(() => {
  jest.useFakeTimers();
  onPress.mockClear();
});

test('an impatient second tap is dropped, a later one counts', async () => {
  await render(<SaveButton />);
  await press();
  await wait(300);
  await press();
  expect(onPress).toHaveBeenCalledTimes(1);
  await wait(300);
  await press();
  expect(onPress).toHaveBeenCalledTimes(2);
  expect(onPress).toHaveBeenLastCalledWith();
});

test('the next step of a button can be taken at once', async () => {
  const next = jest.fn();
  await render(<SaveButton />);
  await press();
  await screen.rerender(<SaveButton onPress={next} />);
  await press();
  expect(next).toHaveBeenCalledTimes(1);
});

test('nothing is pressed while it is disabled or loading, and a hidden title still names it', async () => {
  await render(<SaveButton disabled />);
  await press();
  await screen.rerender(<SaveButton loading hideTitleWhenLoading />);
  expect(screen.queryByText('Save')).toBeNull();
  expect(screen.getByRole('button', { name: 'Save', busy: true, disabled: true })).toBeVisible();
  await press();
  expect(onPress).not.toHaveBeenCalled();
});

test('a handler that throws leaves the button alive', () => {
  const save = jest.fn(() => {
    throw new Error('disk full');
  });
  const guarded = clickOnce(save);
  expect(guarded).toThrow('disk full');
  expect(guarded).not.toThrow();
  jest.advanceTimersByTime(500);
  expect(guarded).toThrow('disk full');
  expect(save).toHaveBeenCalledTimes(2);
});
