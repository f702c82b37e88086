import { fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { dateFormat } from '@/common/dates';
import { nursery, renderWithApp, signIn } from '@/testing/nursery';
import { CalendarPage } from './screens/CalendarPage';

const EVENTS = 'POST event4Calendar';
const dayOfMonth = (date: number, pattern = 'yyyy/MM/dd') =>
  dateFormat(new Date(new Date().setDate(date)), pattern);
const findDay = (date: number, event: string) =>
  screen.findByLabelText(new RegExp(`^${dayOfMonth(date)}.* ${event}`));

test('a press on a day lists its events, and a press on one of them opens it', async () => {
  await signIn();
  const { opened } = await renderWithApp(<CalendarPage />);
  await fireEvent.press(await findDay(14, 'お誕生会'));

  const day = dayOfMonth(14, 'MM/dd');
  await fireEvent.press(await screen.findByText(`${day} 10:00 ~ ${day} 11:00`));
  const party = nursery.data.events.find(
    ({ title, startDate }) =>
      title === 'お誕生会' && startDate.startsWith(dayOfMonth(14, 'yyyy-MM-dd')),
  );
  await waitFor(() =>
    expect(opened).toEqual([{ name: 'eventDetail', params: { eventId: party?._id } }]),
  );
});

test('another class brings its own events', async () => {
  await signIn();
  await renderWithApp(<CalendarPage />);
  await findDay(10, 'お弁当の日');
  await userEvent.press(screen.getByRole('button', { name: /^クラス/ }));
  await userEvent.press(screen.getByText('ひよこ組'));
  await findDay(14, 'お誕生会');
  expect(screen.queryByLabelText(/お弁当の日/)).toBeNull();
});

test.each([
  ['events', EVENTS, { status: 500 }],
  ['events, which the answer lacks,', EVENTS, { body: {} }],
  [
    'kids, without whom the service would leave out what concerns them',
    'POST kid/zt/coc-kids-list',
    { status: 500 },
  ],
])('a failure to load the %s can be mended', async (_, operation, failure) => {
  await signIn();
  nursery.failures.next(operation, failure);
  await renderWithApp(<CalendarPage />);
  const [reload] = await screen.findAllByRole('button', { name: '再読み込み' });
  if (reload) await fireEvent.press(reload);
  expect(await findDay(10, 'お弁当の日')).toBeVisible();
  expect(nursery.requests(EVENTS)).toHaveLength(operation === EVENTS ? 2 : 1);
});

test('a teacher without the right is told so', async () => {
  await signIn('assistant');
  await renderWithApp(<CalendarPage />);
  expect(await screen.findByText('この機能を利用する権限がありません。')).toBeVisible();
  expect(nursery.requests(EVENTS)).toEqual([]);
});
