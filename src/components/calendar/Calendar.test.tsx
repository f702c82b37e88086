import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { createRef, memo } from 'react';
import { Dimensions } from 'react-native';
import { getDateStr, getDateStrForUI } from '@/common/dates';
import { Text } from '@/components/Text';
import { queryClient } from '@/core/query';
import { settle } from '@/testing/device';
import { nursery, renderWithApp, signIn } from '@/testing/nursery';
import { Calendar, type CalendarProps, type CalendarRef, type DayProps } from '.';

const day = (year: number, month: number, date: number) => new Date(year, month - 1, date);
const cell = (date: Date) => screen.getByRole('button', { name: getDateStrForUI(date) });
const getSelected = () => screen.getByRole('button', { selected: true }).props.accessibilityLabel;

/** What the list reports while it moves over pages; the first one is that of March. */
async function scrollOver(...pages: number[]) {
  const { width } = Dimensions.get('window');
  for (const page of pages) {
    const contentOffset = { x: page * width, y: 0 };
    const nativeEvent = { contentOffset, layoutMeasurement: { width } };
    await fireEvent.scroll(screen.getByTestId('Calendar__pages'), { nativeEvent });
  }
}

async function pickDate(date: Date) {
  await fireEvent.press(screen.getByText(/^\d{4}年\d\d月$/));
  await act(() => window.device.datePicker.choose(date));
  await fireEvent.press(screen.getByRole('button', { name: 'OK' }));
}

async function open(props: CalendarProps) {
  const ref = createRef<CalendarRef>();
  const reports: string[] = [];
  const report = (name: string) => (date: Date) => reports.push(`${name} ${getDateStr(date)}`);
  const draw = (changes?: CalendarProps) => (
    <Calendar
      ref={ref}
      onMonthChange={report('month')}
      onMonthChangeThrottle={false}
      onSelectedDateChange={report('selected')}
      onSelectedDateChangeThrottle={false}
      onWeekChange={report('week')}
      onWeekChangeThrottle={false}
      {...props}
      {...changes}
    />
  );
  await signIn();
  await renderWithApp(draw());
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  await act(settle);
  return { ref, reports, change: (changes: CalendarProps) => screen.rerender(draw(changes)) };
}

test('the selection follows the pages, and only changes are reported', async () => {
  const { reports } = await open({ initDate: day(2026, 5, 31) });
  expect(screen.getByText('2026年05月')).toBeVisible();
  expect(reports).toEqual([]);

  await scrollOver(2.4, 3);
  expect(screen.getByText('2026年06月')).toBeVisible();
  expect(getSelected()).toBe('2026/06/30');
  expect(reports).toEqual(['selected 2026-06-30', 'month 2026-06-01']);

  // Swiped fast, the list may report no page but the last one.
  await scrollOver(3.6, 6);
  expect(getSelected()).toBe('2026/09/30');
});

test('a picked day stays selected, whatever pages the list passes on its way', async () => {
  const { reports } = await open({ initDate: day(2026, 5, 20) });
  await pickDate(day(2026, 10, 31));
  await scrollOver(3, 4, 6.5, 7);
  expect(getSelected()).toBe('2026/10/31');
  expect(reports).toEqual(['selected 2026-10-31', 'month 2026-10-01']);

  // Once there, the user turns the pages again.
  await scrollOver(8);
  expect(getSelected()).toBe('2026/11/30');
});

test('a list that is stopped on its way shows the page where it stands', async () => {
  await open({ initDate: day(2026, 5, 20) });
  await fireEvent.press(screen.getByRole('button', { name: '2026年06月' }));
  expect(getSelected()).toBe('2026/06/20');
  await scrollOver(2.5, 2);
  expect(await screen.findByText('2026年05月')).toBeVisible();
  expect(getSelected()).toBe('2026/05/20');
});

test('a window that is turned while another screen covers the calendar turns no page', async () => {
  await open({ initDate: day(2026, 5, 20) });
  const resize = (width: number) =>
    fireEvent(screen.getByTestId('Calendar__pages'), 'layout', {
      nativeEvent: { layout: { width, height: 300 } },
    });
  await resize(0);
  await scrollOver(1);
  expect(getSelected()).toBe('2026/05/20');
  await resize(390);
  await scrollOver(3);
  expect(getSelected()).toBe('2026/06/20');
});

test('a report that comes after the window was turned is read by the new width', async () => {
  const { change } = await open({ initDate: day(2026, 5, 20), width: 944 });
  const reportLate = screen.getByTestId('Calendar__pages').props.onScroll;
  await change({ width: 310 });
  const contentOffset = { x: 2 * 310, y: 0 };
  await act(() =>
    reportLate({ nativeEvent: { contentOffset, layoutMeasurement: { width: 310 } } }),
  );
  expect(getSelected()).toBe('2026/05/20');
});

test('a picked day is shown also when the selection stands on another page', async () => {
  await open({ initDate: day(2026, 5, 20) });
  await fireEvent.press(cell(day(2026, 4, 30)));
  expect(screen.getByText('2026年05月')).toBeVisible();
  await pickDate(day(2026, 4, 1));
  expect(screen.getByText('2026年04月')).toBeVisible();
  expect(getSelected()).toBe('2026/04/01');
});

test('the buttons lead through all months and over the ends of a school year', async () => {
  const { ref } = await open({ initDate: day(2026, 5, 20) });
  await act(() => ref.current?.setCurrentDate(day(2027, 1, 31)));
  for (const month of ['2027年02月', '2027年03月', '2027年04月', '2027年05月']) {
    await fireEvent.press(screen.getByRole('button', { name: month }));
    expect(screen.getByText(month)).toBeVisible();
  }
  expect(getDateStr(ref.current?.groupDates[0]?.flat()[0]?.date ?? 0)).toBe('2027-02-28');
});

test.each([
  ['before', day(2025, 1, 10), '2026年05月', '2026年06月'],
  ['after', day(2029, 8, 10), '2026年07月', '2026年06月'],
])('%s the allowed dates the nearest page shows', async (_, initDate, shown, next) => {
  await open({ initDate, minDate: day(2026, 6, 10), maxDate: day(2026, 7, 20) });
  expect(screen.getByText(shown)).toBeVisible();
  await fireEvent.press(screen.getByRole('button', { name: next }));
  expect(screen.getByText(next)).toBeVisible();
});

test('an institution that has never chosen colours has a calendar, too', async () => {
  for (const institution of nursery.data.institutions) {
    Object.assign(institution, { colors: null });
  }
  await open({ initDate: day(2026, 5, 20) });
  expect(getSelected()).toBe('2026/05/20');
});

test('a day outside the allowed dates answers with a message', async () => {
  const onPressDay = jest.fn();
  await open({ initDate: day(2026, 6, 12), minDate: day(2026, 6, 10), onPressDay });
  await fireEvent.press(cell(day(2026, 6, 9)));
  await waitFor(() => expect(window.device.alert.current()?.message).toContain('年度範囲'));
  expect(getSelected()).toBe('2026/06/12');
  await fireEvent.press(cell(day(2026, 6, 10)));
  expect(onPressDay.mock.calls).toEqual([[day(2026, 6, 10)]]);
  expect(getSelected()).toBe('2026/06/10');
});

test('a week turns without the selection, and becomes a month in place', async () => {
  const { reports, change } = await open({ mode: 'week', initDate: day(2026, 5, 1) });
  expect(screen.getByText('2026年04月')).toBeVisible();
  await fireEvent.press(screen.getByRole('button', { name: '2026/05/03' }));
  expect(screen.getByText('2026年05月')).toBeVisible();
  expect(screen.queryByRole('button', { selected: true })).toBeNull();
  await change({ mode: 'month' });
  expect(getSelected()).toBe('2026/05/01');
  expect(reports).toEqual(['week 2026-05-03', 'month 2026-05-01']);
});

test('a tap redraws the two days that it concerns', async () => {
  const drawn: string[] = [];
  const Day = memo(function Day({ dayInfo: { date }, handlePressDay }: DayProps) {
    drawn.push(getDateStr(date));
    return <Text onPress={() => handlePressDay(date)}>{getDateStrForUI(date)}</Text>;
  });
  await open({ initDate: day(2026, 5, 20), renderDay: Day });
  // The neighbouring months come together when the calendar rests, and are drawn piece by piece.
  await waitFor(() => screen.getByText('2026/06/20', { includeHiddenElements: true }));
  drawn.length = 0;
  await fireEvent.press(cell(day(2026, 5, 13)));
  expect(drawn).toEqual(['2026-05-13', '2026-05-20']);
});

test('a calendar left open on today shows the next day in the morning, but keeps a chosen one', async () => {
  jest.useFakeTimers({ now: new Date('2026-06-30T18:00'), advanceTimers: true });
  const comeBack = async (time: string) => {
    jest.setSystemTime(new Date(time));
    await act(() => window.device.appState.set('background'));
    await act(() => window.device.appState.set('active'));
  };
  const { reports } = await open({});
  await comeBack('2026-07-01T07:30');
  expect(getSelected()).toBe('2026/07/01');
  expect(screen.getByText('2026年07月')).toBeVisible();
  expect(reports).toEqual(['selected 2026-07-01', 'month 2026-07-01']);

  await fireEvent.press(cell(day(2026, 7, 3)));
  await comeBack('2026-07-02T07:30');
  expect(getSelected()).toBe('2026/07/03');
});
