import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { getDateStr } from '@/common/dates';
import { queryClient, queryKeys } from '@/core/query';
import { store, tsAnnouncementSlice } from '@/core/store';
import type { CocCount, CocCountEntry } from '@/core/unread';
import { nursery, renderWithApp, settle, signIn } from '@/testing/nursery';
import { getTsAnnouncement } from './api';
import { TsAnnouncement } from './components/announcement/TsAnnouncement';
import { getUnhandledRows } from './components/unhandled/DataList';
import { Home } from './screens/Home';

function createCount(counts: Record<string, [leave: number, comment: number]>): CocCount {
  const toEntry = (name: string, id: number): CocCountEntry => {
    const [leaveCount, commentCount] = counts[name] ?? [0, 0];
    return { cocType: 'class', id, name, leaveCount, commentCount };
  };
  return {
    all: toEntry('all', -1),
    classes: [toEntry('A', 1), toEntry('B', 2)],
    clubs: [],
    noClassClubGroup: toEntry('none', -2),
  };
}

test.each([
  ['one class shows alone', { all: [2, 1], A: [2, 1] }, 'leave,comment', ['A 2 1']],
  [
    'several classes stand below their sum',
    { all: [3, 1], A: [2, 1], B: [1, 0] },
    'leave,comment',
    ['all 3 1', 'A 2 1', 'B 1 0'],
  ],
  [
    'a menu that Home does not show does not count',
    { all: [3, 1], A: [2, 1], B: [1, 0] },
    'comment',
    ['A 0 1'],
  ],
  ['nothing waits', {}, 'leave,comment', []],
] as const)('%s', (_, counts, menus, expected) => {
  const rows = getUnhandledRows(createCount(counts as never), menus.split(','));
  expect(rows.map((row) => `${row.name} ${row.leaveCount} ${row.commentCount}`)).toEqual(expected);
});

describe('Home', () => {
  beforeEach(() => {
    nursery.data.announcement.isShow = false;
  });

  test('what waits in a class is one touch away', async () => {
    await signIn('assistant');
    const { opened } = await renderWithApp(<Home />);
    await fireEvent.press(await screen.findByRole('button', { name: '欠席 未確認 2' }));
    const rabbits = nursery.data.classes.find(({ name }) => name === 'うさぎ組');
    expect(store.getState().classes.selected).toEqual({ type: 'class', id: rabbits?.id });
    expect(opened).toEqual([{ name: 'leaveUnconfirmed', params: undefined }]);
  });

  test('a service that cannot count is not taken for an empty list', async () => {
    await signIn('teacher');
    nursery.failures.next('POST zt/home/data', { status: 500 });
    await renderWithApp(<Home />);
    const reload = await screen.findByRole('button', { name: '再読み込み' });
    expect(screen.getByText('園児情報')).toBeTruthy();
    await fireEvent.press(reload);
    expect(await screen.findByText('うさぎ組')).toBeTruthy();
  });

  test('menus that could not be loaded are asked for again by one button', async () => {
    await signIn('teacher');
    const failures = ['GET teacher/zt/context', 'POST zt/home/data'].map((operation) =>
      nursery.failures.every(operation, { status: 500, body: {} }),
    );
    await renderWithApp(<Home />);
    const reload = await screen.findByRole('button', { name: '再読み込み' });
    await settle();
    expect(screen.queryByText('すべて')).toBeNull();
    expect(window.device.alert.current()).toBeUndefined();
    for (const failure of failures) failure.lift();
    await fireEvent.press(reload);
    expect(await screen.findByText('園児情報')).toBeTruthy();
    expect(await screen.findByText('うさぎ組')).toBeTruthy();
  });

  test('where only the kids may be opened, the other menus stay closed', async () => {
    await signIn('teacher');
    for (const institution of nursery.data.institutions) institution.isGakuhi = true;
    const { opened } = await renderWithApp(<Home />);
    await screen.findByText('園児情報');
    await waitFor(() => expect(store.getState().isGakuhi).toBe(true));
    for (const menu of ['欠席連絡', '園のお知らせ', '園児情報']) {
      await fireEvent.press(screen.getByText(menu));
    }
    expect(opened.map(({ name }) => name)).toEqual(['kid']);
  });
});

test('an announcement of the maker can be put off until tomorrow', async () => {
  await signIn('teacher');
  store.dispatch(tsAnnouncementSlice.actions.set('2020-04-01'));
  await queryClient.prefetchQuery({
    queryKey: queryKeys.home.getTsAnnouncement.toKey(),
    queryFn: getTsAnnouncement,
  });
  await renderWithApp(<TsAnnouncement />);
  await fireEvent.press(screen.getByRole('button', { name: /メンテナンス/ }));
  await fireEvent.press(screen.getByRole('button', { name: 'キャンセル' }));
  await fireEvent.press(screen.getByRole('button', { name: /メンテナンス/ }));
  await fireEvent.press(screen.getByRole('button', { name: 'バー表示を一日停止' }));
  expect(screen.queryByText(/メンテナンス/)).toBeNull();
  expect(store.getState().tsAnnouncement.noMoreShowOfDay).toBe(getDateStr(new Date()));
});
