import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { nursery, renderWithApp, signIn } from '@/testing/nursery';
import { EventDetail } from './screens/EventDetail';

async function open(changes: object) {
  const [event] = nursery.data.events;
  if (!event) throw new Error('The nursery has no events.');
  Object.assign(event, changes);
  await signIn();
  await renderWithApp(<EventDetail />, { params: { eventId: event._id } });
  await screen.findByRole('header', { name: event.title });
}

test('names the last editor, and the receivers when asked', async () => {
  await open({
    editor: [
      { name: '山田', editAt: '2026-12-02T03:00:00.000Z' },
      { name: '佐藤', editAt: '2026-12-24T03:00:00.000Z' },
      { name: '鈴木', editAt: '2026-12-03T03:00:00.000Z' },
    ],
  });
  expect(screen.getByText('編集者：佐藤 12/24 12:00')).toBeVisible();
  expect(screen.queryByText(/ひよこ組/)).toBeNull();
  await fireEvent.press(screen.getByRole('button', { name: /^宛先/ }));
  expect(screen.getByText(/ひよこ組/)).toBeVisible();
});

test('an event may lack everything but its title', async () => {
  const names = ['creator', 'editor', 'receiveType', 'startDate', 'endDate', 'type', 'color'];
  const more = ['content', 'attachments', 'status', 'sendTime', 'befAlertTime'];
  await open(Object.fromEntries([...names, ...more].map((name) => [name, null])));
  expect(screen.getByText('編集者：')).toBeVisible();
  expect(screen.getByText('日時：')).toBeVisible();
  expect(screen.getByText('保護者向け公開時刻：')).toBeVisible();
});

test('an event that is gone is said to be gone', async () => {
  await signIn();
  await renderWithApp(<EventDetail />, { params: { eventId: 'gone' } });
  await waitFor(() =>
    expect(window.device.alert.current()).toMatchObject({ message: 'データが存在しません。' }),
  );
});
