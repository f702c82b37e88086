import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { initBizLog } from '@/common/bizLog';
import { getBizLogBasicInfo, saveBizLog } from '@/core/bizLog';
import { store } from '@/core/store';
import { links } from '@/platform/links';
import { nursery, renderWithApp, signIn } from '@/testing/nursery';
import { findAndPress } from '@/testing/press';
import { ChangeEmail } from './screens/ChangeEmail';
import { Help } from './screens/Help';
import { MuteNotification } from './screens/MuteNotification';
import { NickName } from './screens/NickName';
import { Setting } from './screens/Setting';
import { SM } from './screens/SM';

const { alert } = window.device;
const openUrl = jest.spyOn(links, 'openUrl');
const fill = async (placeholder: string, text: string) =>
  userEvent.paste(await screen.findByPlaceholderText(placeholder), text);
const expectAlert = (message: string) =>
  waitFor(() => expect(alert.current()?.message).toContain(message));
const getToggle = (name: string) => screen.findByRole('switch', { name });

beforeAll(() => initBizLog(getBizLogBasicInfo, saveBizLog));
beforeEach(() => signIn());

test('a message opens on the web and no longer counts as unread', async () => {
  await renderWithApp(<SM />);
  const [newest] = await screen.findAllByRole('button', { name: /システムメンテナンス/ });
  jest.useFakeTimers();
  if (newest) await fireEvent.press(newest);
  const [address = ''] = openUrl.mock.lastCall ?? [];
  const { pathname, searchParams } = new URL(address);
  expect(pathname).toBe('/public/sp/message-1');
  expect(Object.fromEntries(searchParams)).toMatchObject({
    userName: '小山 千鶴',
    target: 'teacher',
  });
  await nursery.fetch(new Request(address));
  const [title] = screen.getAllByText(/システムメンテナンス/);
  await waitFor(() => expect(title).toHaveStyle({ opacity: 0.5 }), { timeout: 3000 });
});

test('a question opens in the help centre, signed in where that is possible', async () => {
  await renderWithApp(<Help />);
  const answer = 'http://nursery/public/hc/ja/articles/1?from=app&lang=ja';
  await userEvent.press(await screen.findByRole('link', { name: /ログインできないときは/ }));
  await waitFor(() => expect(openUrl).toHaveBeenCalled());
  const { searchParams } = new URL(openUrl.mock.lastCall?.[0] ?? '');
  expect(searchParams.get('returnTo')).toBe(answer);

  nursery.failures.next('POST zendesk/sso-token', { status: 500, body: {} });
  await findAndPress('その他のヘルプ情報');
  await waitFor(() => expect(openUrl).toHaveBeenLastCalledWith('http://nursery/public/hc/ja'));
  expect(alert.current()).toBeUndefined();
});

test('a name is sent without the blanks around it, not left as unsaved meanwhile, and typed still after a refusal', async () => {
  await renderWithApp(<NickName />);
  const field = screen.getByDisplayValue('小山 千鶴');
  nursery.failures.next('POST users/changeDisplayName', {
    status: 400,
    body: { msgKey: 'INVALID_PARAMS' },
  });
  await fireEvent.changeText(field, ' 千鶴先生 ');
  await findAndPress('OK');
  await expectAlert('データが間違っています。');
  expect(field).toHaveDisplayValue(' 千鶴先生 ');

  const slow = nursery.failures.next('POST users/changeDisplayName', { hold: true });
  await findAndPress('OK');
  await waitFor(() => expect(screen.getByRole('button', { name: '戻る' })).toBeDisabled());
  slow.lift();
  await waitFor(() => expect(store.getState().auth.user?.displayName).toBe('千鶴先生'));
});

test('a new address is confirmed twice and asked for with the password', async () => {
  const { opened } = await renderWithApp(<ChangeEmail />);
  const ok = screen.getByRole('button', { name: 'OK' });
  await fill('新しいメールアドレス', 'new@hidamari.example');
  await fill('新しいメールアドレスの再入力', 'now@hidamari.example');
  await fill('パスワード設定（半角英数字6～24桁）', 'wrong1');
  expect(await screen.findByText(/一致しません/)).toBeVisible();
  expect(ok).toBeDisabled();

  // The confirmation follows the address without being touched. Keyboards add a blank behind it.
  await fill('新しいメールアドレス', 'now@hidamari.example ');
  await waitFor(() => expect(ok).toBeEnabled());
  await findAndPress('OK');
  await expectAlert('パスワードに誤りがあります。');
  await act(() => alert.press('OK'));
  await fill('パスワード設定（半角英数字6～24桁）', 'hidamari1');
  await findAndPress('OK');
  await waitFor(() =>
    expect(opened).toEqual([
      { name: 'changeEmailSuccess', params: { newEmail: 'now@hidamari.example' } },
    ]),
  );
  expect(store.getState().auth.user?.email).toBe('principal@hidamari.example');
  const ends = nursery.requests('POST operationLog/endOperationLog');
  expect(ends).toHaveLength(1);
  expect(ends[0]?.body).toMatchObject({ endContent: expect.stringContaining('"結果":"成功"') });
});

test('the record of a sign-out leaves with the session that it ends', async () => {
  const { token } = store.getState().auth;
  const { unmount } = await renderWithApp(<Setting />);
  await findAndPress('ログアウト');
  await unmount();
  expect(store.getState().auth.token).toBe('');
  const [record] = await waitFor(() => {
    const records = nursery.requests('POST operationLog/startOperationLog');
    expect(records).toHaveLength(1);
    return records;
  });
  expect(record).toMatchObject({ status: 200, headers: { authorization: `Bearer ${token}` } });
});

test('a kind of message is muted at once, and put back when that has failed', async () => {
  const { teacherId = 0 } = store.getState().auth.institution ?? {};
  nursery.data.mutes[teacherId] = { leave: 1 };
  await renderWithApp(<MuteNotification />);
  expect((await getToggle('欠席連絡')).props.value).toBe(false);
  expect((await getToggle('業務ボード')).props.value).toBe(true);

  await fireEvent(await getToggle('欠席連絡'), 'valueChange', true);
  const offline = nursery.failures.every('*', { cut: true });
  await fireEvent(await getToggle('業務ボード'), 'valueChange', false);
  await expectAlert('ネットワークに接続していません');
  offline.lift();
  expect((await getToggle('欠席連絡')).props.value).toBe(true);
  expect((await getToggle('業務ボード')).props.value).toBe(true);
  const bodies = nursery.requests('POST teacher/mute/notifications').map(({ body }) => body);
  expect(bodies).toEqual([{ leave: 0 }, { task: 1 }]);
});
