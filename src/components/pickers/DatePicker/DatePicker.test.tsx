import { act, screen } from '@testing-library/react-native';
import { press } from '@/testing/press';
import { renderWithApp } from '@/testing/renderWithApp';
import { DatePicker, type DatePickerProps } from '.';

const day = (date: number) => new Date(2026, 4, date);
const choose = (date: Date) => act(() => window.device.datePicker.choose(date));
const onOk = jest.fn();

function picker(props?: Partial<DatePickerProps>) {
  // Callers may make the value and the bounds anew at each drawing.
  const bounds = { minimumDate: day(10), maximumDate: day(20) };
  return (
    <DatePicker
      {...bounds}
      initValue={day(15)}
      mode="date"
      onCancel={() => {}}
      onOk={onOk}
      show
      {...props}
    />
  );
}

beforeEach(() => jest.clearAllMocks());

test('the spinner keeps what is turned through a redraw, and forgets it with the next opening', async () => {
  await renderWithApp(picker());
  await choose(day(18));
  await screen.rerender(picker());
  await press('OK');
  await screen.rerender(picker({ show: false }));
  await screen.rerender(picker());
  await press('OK');
  expect(onOk.mock.calls).toEqual([[day(18)], [day(15)]]);
});

test.each([
  [day(9), day(10)],
  [day(21), day(20)],
])('%s is given as the nearest allowed date', async (chosen, given) => {
  await renderWithApp(picker());
  await choose(chosen);
  await press('OK');
  expect(onOk.mock.calls).toEqual([[given]]);
});
