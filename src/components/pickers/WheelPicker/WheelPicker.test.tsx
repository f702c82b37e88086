import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { i18nKeys } from '@/i18n';
import { press } from '@/testing/press';
import { renderWithApp } from '@/testing/renderWithApp';
import { readWheels, turn } from '../testing';
import { WheelPicker, WheelPickerCore, WheelPickerModal } from '.';

const createOptions = () =>
  ['年休', '代休', '特休', '欠勤', '早退', '遅刻'].map((label, value) => ({ label, value }));
const options = createOptions();

beforeEach(() => jest.useFakeTimers());

function Controlled({ onChange }: { onChange: (value: unknown) => void }) {
  const [value, setValue] = useState<number | string>(0);
  return (
    <WheelPickerCore
      data={options}
      onValueChanged={({ item }) => {
        onChange(item.value);
        setValue(item.value);
      }}
      value={value}
    />
  );
}

test('a wheel ticks at each option that it passes, and reports the one where it settles', async () => {
  const { played } = window.device.feedback;
  const onChange = jest.fn();
  played.length = 0;
  await renderWithApp(<Controlled onChange={onChange} />);
  expect(played).toEqual([]);

  await turn([1, 2, 3, 4, 5], { settles: false });
  expect(played).toEqual(Array(5).fill('tick'));
  await act(() => jest.advanceTimersByTime(99));
  expect(onChange).not.toHaveBeenCalled();
  await act(() => jest.advanceTimersByTime(1));
  expect(onChange.mock.calls).toEqual([[5]]);
  expect(readWheels()).toEqual(['遅刻']);
});

test('a screen reader turns the wheel step by step', async () => {
  const onChange = jest.fn();
  await renderWithApp(<Controlled onChange={onChange} />);
  for (const actionName of ['increment', 'increment', 'decrement', 'decrement', 'decrement']) {
    const wheel = screen.getByRole('adjustable');
    await fireEvent(wheel, 'accessibilityAction', { nativeEvent: { actionName } });
    await act(() => jest.advanceTimersByTime(100));
  }
  expect(onChange.mock.calls.flat()).toEqual([1, 2, 1, 0]);
});

test('a value from outside moves the wheel, also back from where it was turned to', async () => {
  const element = (value: number) => <WheelPickerCore data={createOptions()} value={value} />;
  await renderWithApp(element(1));
  await turn([2, 3]);
  expect(readWheels()).toEqual(['代休']);
  await screen.rerender(element(4));
  expect(readWheels()).toEqual(['早退']);
});

test('a dialog keeps what is turned until it is confirmed, and starts anew each time', async () => {
  const onOk = jest.fn();
  await renderWithApp(
    <WheelPicker
      defaultModalValue={3}
      modalTitle={i18nKeys.TEACHER_ATTENDANCE_LEAVE_PERIOD}
      onOk={onOk}
      options={options}
      value={null}
    />,
  );
  await press('休暇区分');
  expect(readWheels()).toEqual(['欠勤']);
  expect(screen.getByRole('adjustable', { name: '休暇区分' })).toBeOnTheScreen();
  await turn([4]);
  await press('キャンセル');
  expect(screen.queryByRole('adjustable')).toBeNull();

  await press('休暇区分');
  expect(readWheels()).toEqual(['欠勤']);
  // OK does not wait until the wheel has settled.
  await turn([4, 5], { settles: false });
  await press('OK');
  expect(onOk.mock.calls).toEqual([[5]]);
});

test('a redraw with a new but equal list keeps the turned option, which a double tap hands over once', async () => {
  const onOk = jest.fn();
  const element = () => (
    <WheelPickerModal visible onOk={onOk} options={createOptions()} value={1} />
  );
  await renderWithApp(element());
  await turn([2]);
  await screen.rerender(element());
  await press('OK');
  await press('OK');
  expect(onOk.mock.calls).toEqual([[{ label: '特休', value: 2 }]]);
});
