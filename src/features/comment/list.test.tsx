import { act, screen, userEvent, waitFor } from '@testing-library/react-native';
import { onNotificationReceived } from '@/core/push/notificationReceived';
import { nursery, renderWithApp, settle, signIn } from '@/testing/nursery';
import { bodies, openAs } from '@/testing/openAs';
import { press } from '@/testing/press';
import { CommentList } from './screens/CommentList';

const LIST = 'POST comment/zt/list';
const COUNTS = 'POST zt/home/data';
const tell = async (tag: string) => {
  const extras = JSON.stringify({ category: 'daily', tag });
  await act(() => onNotificationReceived.tell({ data: { extras } }));
  await settle();
};

test('who may see every class reads all comments page by page, and again when one has come', async () => {
  const own = nursery.data.comments.filter(({ institutionId }) => institutionId === 301);
  nursery.data.comments = own.slice(-12);
  const all = { title: '', isLoadAllComment: true, kidIds: [], page: 0, pageSize: 10 };
  const pages = [all, { ...all, page: 1 }];
  const { opened } = await openAs('principal', <CommentList />);
  await settle();
  expect(bodies(LIST)).toEqual(pages);

  await tell('leave');
  expect(bodies(LIST)).toHaveLength(2);
  const counts = nursery.requests(COUNTS).length;
  await tell('comment');
  expect(bodies(LIST).slice(0, 3)).toEqual([...pages, all]);
  expect(nursery.requests(COUNTS)).toHaveLength(counts + 1);

  const { title, content } = own.at(-1) ?? { title: '', content: '' };
  await press('すべて');
  await userEvent.press(await screen.findByRole('radio', { name: title }));
  await waitFor(() => expect(bodies(LIST).at(-1)).toEqual({ ...all, title }));
  await settle();
  const [card] = screen.getAllByRole('button', { name: new RegExp(content.slice(0, 8)) });
  if (!card) throw new Error('There is no card.');
  await userEvent.press(card);
  expect(opened).toMatchObject([
    { name: 'commentDetail', params: { commentId: expect.any(Number) } },
  ]);
});

test('a teacher of two classes asks by kid', async () => {
  await openAs('teacher', <CommentList />);
  const [{ kidIds, isLoadAllComment } = {}] = bodies(LIST) as {
    kidIds?: number[];
    isLoadAllComment?: boolean;
  }[];
  expect(isLoadAllComment).toBe(false);
  expect(kidIds).not.toHaveLength(0);
});

test('opened before the topics are known, the list offers them once they are', async () => {
  const slow = nursery.failures.next('GET teacher/zt/context', { hold: true });
  await signIn();
  await renderWithApp(<CommentList />);
  expect(screen.getByRole('button', { name: 'すべて' })).toBeVisible();
  slow.lift();
  await settle();
  await press('すべて');
  expect(await screen.findAllByRole('radio')).toHaveLength(6);
});
