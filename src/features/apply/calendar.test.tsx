import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { getDateStrForUI } from '@/common/dates';
import { nursery, renderWithApp, settle } from '@/testing/nursery';
import { bodies, openAs } from '@/testing/openAs';
import { findAndPress, press } from '@/testing/press';
import { ApplyCalendar } from './screens/ApplyCalendar/ApplyCalendar';

const LIST = 'POST application/records/zt/list';
const june = { startDate: '2026-05-31', endDate: '2026-07-11' };

test('a month is asked for once, and its days and kinds are chosen from it', async () => {
  const { opened, unmount } = await openAs('principal', <ApplyCalendar />);
  await press(new RegExp(getDateStrForUI(new Date(2026, 5, 13))));
  await findAndPress(/土曜の預かり/);
  const name = 'applyRecord';
  expect(opened).toEqual([{ name, params: { recordId: expect.any(Number) } }]);
  expect(bodies(LIST)).toEqual([{ applyCategoryId: null, status: 7, ...june }]);

  await press(/^申込種類/);
  await userEvent.press(await screen.findByRole('radio', { name: '課外教室' }));
  await waitFor(() => expect(bodies(LIST)).toHaveLength(2));
  const lessons = { applyCategoryId: 3013, status: 7, ...june };
  expect(bodies(LIST)[1]).toEqual(lessons);

  await unmount();
  await renderWithApp(<ApplyCalendar />);
  await settle();
  expect(bodies(LIST).at(-1)).toEqual(lessons);
  expect(bodies(LIST)).toHaveLength(3);
});

test('without its kinds the calendar asks for nothing, and loads them again', async () => {
  nursery.failures.next('POST applyCategory/zt/list', { status: 500 });
  await openAs('principal', <ApplyCalendar />);
  expect(bodies(LIST)).toEqual([]);
  await findAndPress('再読み込み');
  await settle();
  expect(bodies(LIST)).toHaveLength(1);
});
