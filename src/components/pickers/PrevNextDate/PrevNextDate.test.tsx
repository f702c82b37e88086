import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { getDateStr } from '@/common/dates';
import { press } from '@/testing/press';
import { renderWithApp } from '@/testing/renderWithApp';
import { PrevNextDate, type PrevNextDateProps } from '.';

const onDateChange = jest.fn();
beforeEach(() => onDateChange.mockClear());

function Bar({ selectedDate, ...props }: Omit<PrevNextDateProps, 'onDateChange'>) {
  const [date, setDate] = useState(selectedDate);
  return (
    <PrevNextDate
      onDateChange={(next) => {
        onDateChange(getDateStr(next));
        setDate(next);
      }}
      selectedDate={date}
      {...props}
    />
  );
}

test('a day steps within its bounds, whatever the time of day', async () => {
  const [minDate, maxDate] = [new Date(2026, 4, 19, 23), new Date(2026, 4, 21, 1)];
  await renderWithApp(
    <Bar selectedDate={new Date(2026, 4, 20, 12)} maxDate={maxDate} minDate={minDate} />,
  );
  expect(screen.getByText('2026/05/20（水）')).toBeVisible();
  for (const step of ['19（火）', '18（月）', '20（水）', '21（木）', '22（金）']) {
    await press(`2026/05/${step}`);
  }
  expect(onDateChange.mock.calls.flat()).toEqual(['2026-05-19', '2026-05-20', '2026-05-21']);
});

test('a month steps from its first day to that of the next, and takes a picked day as it is', async () => {
  await renderWithApp(
    <Bar mode="month" selectedDate={new Date(2026, 2, 31)} maxDate={new Date(2026, 3, 1)} />,
  );
  await press('2026年04月');
  await press('2026年05月');
  await press('2026年03月');
  await press('2026年02月');
  await fireEvent.press(screen.getByText('2026年02月'));
  await act(() => window.device.datePicker.choose(new Date(2025, 10, 20)));
  await press('OK');
  expect(onDateChange.mock.calls.flat()).toEqual([
    '2026-04-01',
    '2026-03-01',
    '2026-02-01',
    '2025-11-20',
  ]);
});
