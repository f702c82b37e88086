import { act, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { press } from '@/testing/press';
import { renderWithApp } from '@/testing/renderWithApp';
import { readWheels, turn } from '../testing';
import { TimeRangePicker } from '../TimeRangePicker';
import { type PickedTime, WheelTimePicker, WheelTimePickerCore, WheelTimePickerModal } from '.';

beforeEach(() => jest.useFakeTimers({ now: new Date('2026-05-20T14:38:12') }));

test.each([
  ['25:61', 1, { hour: 25, minute: 61 }, { hour: 23, minute: 59 }],
  ['25:61', 5, { hour: 25, minute: 61 }, { hour: 23, minute: 55 }],
  ['−1:−5', 1, { hour: -1, minute: -5 }, { hour: 0, minute: 0 }],
  ['10:37', 5, { hour: 10, minute: 37 }, { hour: 10, minute: 35 }],
  ['10:59', 7, { hour: 10, minute: 59 }, { hour: 10, minute: 56 }],
  ['10:59', 45, { hour: 10, minute: 59 }, { hour: 10, minute: 30 }],
  ['a time with seconds', 0, { hour: 10, minute: 59, second: 3 }, { hour: 10, minute: 59 }],
  ['10:35', 5, { hour: 10, minute: 35 }, undefined],
])('%s in steps of %d minutes is corrected at once', async (_, minuteStep, time, corrected) => {
  const onChange = jest.fn();
  await renderWithApp(
    <WheelTimePickerCore minuteStep={minuteStep} onChange={onChange} time={time} />,
  );
  expect(onChange.mock.calls).toEqual(corrected ? [[corrected]] : []);
  const { hour, minute } = corrected ?? time;
  expect(readWheels().map(Number)).toEqual([hour, minute]);
});

test('both wheels count when they settle together', async () => {
  let shown: PickedTime | undefined;
  function Controlled() {
    const [time, setTime] = useState({ hour: 9, minute: 0 });
    shown = time;
    return <WheelTimePickerCore onChange={setTime} time={time} />;
  }
  await renderWithApp(<Controlled />);
  await turn([10, 11], { settles: false });
  await turn([20], { wheel: 1, settles: false });
  await act(() => jest.advanceTimersByTime(100));
  expect(shown).toEqual({ hour: 11, minute: 20 });
});

test('a field shows its time and hands over the chosen one', async () => {
  const onOk = jest.fn();
  await renderWithApp(<WheelTimePicker onOk={onOk} value={{ hour: 7, minute: 5 }} />);
  await press('07:05');
  await turn([8], { settles: false });
  await turn([6], { wheel: 1, settles: false });
  await press('OK');
  expect(onOk.mock.calls).toEqual([[{ hour: 8, minute: 6 }]]);
});

test.each([
  ['now', ['14', '38']],
  ['zero', ['00', '00']],
  [{ hour: 8, minute: 30 }, ['08', '30']],
] as const)('a dialog starts at %j', async (initialTime, wheels) => {
  await renderWithApp(<WheelTimePickerModal visible initialTime={initialTime} />);
  expect(readWheels()).toEqual(wheels);
});

test('a range starts from its texts, and from the present time where there is none', async () => {
  const onOk = jest.fn();
  // A record made in the drawing must not take back what has been turned.
  await renderWithApp(
    <TimeRangePicker visible initialValue={{ startTime: '09:02', endTime: '' }} onOk={onOk} />,
  );
  expect(readWheels()).toEqual(['09', '00', '14', '35']);
  await turn([6], { wheel: 2 });
  expect(screen.getByText('終了時刻')).toBeVisible();
  await press('OK');
  expect(onOk.mock.calls).toEqual([[{ startTime: '09:00', endTime: '06:35' }]]);
});
