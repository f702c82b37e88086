import { act, fireEvent, screen } from '@testing-library/react-native';
import { initBizLog } from '@/common/bizLog';
import { getBizLogBasicInfo, saveBizLog } from '@/core/bizLog';
import { useFCMHandleMessage } from '@/core/push';
import { store } from '@/core/store';
import { push } from '@/platform/push';
import { nursery, renderWithApp, signIn } from '@/testing/nursery';
import { FcmTest } from '../screens/FcmTest';

const { permissions, push: messages } = window.device;

function App() {
  useFCMHandleMessage();
  return <FcmTest />;
}

const wait = (seconds = 0) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));
const press = async (name: string) => {
  await fireEvent.press(screen.getByRole('button', { name }));
  await wait(0.1);
};
const deliver = () =>
  act(() => messages.deliver({ data: { extras: JSON.stringify({ category: 'test' }) } }));

/** How the records of the operation log have ended. */
const getEnds = () =>
  nursery
    .requests('POST operationLog/endOperationLog')
    .map(({ body }) => JSON.parse((body as { endContent: string }).endContent) as object);
const getReports = () => nursery.requests('POST app-information').map(({ body }) => body);

beforeAll(() => initBizLog(getBizLogBasicInfo, saveBizLog));
beforeEach(async () => {
  permissions.set('notifications', 'granted');
  await signIn();
  jest.useFakeTimers();
  await renderWithApp(<App />);
  await wait(1);
});

test('the message arrives while the seconds run down', async () => {
  await press('テスト開始');
  expect(screen.getByRole('button', { name: '30' })).toBeDisabled();
  await wait(4);
  expect(screen.getByRole('button', { name: '26' })).toBeDisabled();
  await deliver();
  expect(screen.getByText('プッシュ通知のテストに成功しました。')).toBeVisible();
  await wait(60);
  expect(getEnds()).toEqual([{ 操作に成功しました: 'onNotificationReceived' }]);
  expect(getReports()).toEqual([]);
});

test('a message that comes too late is still good news, but closes no record twice', async () => {
  await press('テスト開始');
  await wait(30);
  expect(screen.getByText('プッシュ通知が届きませんでした。')).toBeVisible();
  expect(getReports()).toMatchObject([{ data: { openNotice: true } }]);
  await deliver();
  expect(screen.getByText('プッシュ通知のテストに成功しました。')).toBeVisible();
  await wait(1);
  expect(getEnds()).toEqual([{ タイムアウト: true }]);
});

test('after a repair the test runs again with the new token', async () => {
  nursery.failures.next('POST fcm/zt/push-for-test', { status: 200, body: { data: {} } });
  await press('テスト開始');
  const oldToken = await push.getToken();
  await press('修復');
  expect(screen.getByText('修復が完了しました。')).toBeVisible();
  await press('OK');
  expect(screen.getByRole('button', { name: '30' })).toBeVisible();
  const tokens = nursery.requests('POST fcm/zt/push-for-test').map(({ body }) => body);
  expect(tokens).toMatchObject([{ token: oldToken }, { token: await push.getToken() }]);
});

test.each([
  [
    'notifications are not allowed',
    () => permissions.set('notifications', 'blocked'),
    '通知設定が無効な状態です。',
    /"NotificationEnabled":false/,
  ],
  [
    'the device has no token',
    () => jest.spyOn(push, 'getToken').mockRejectedValueOnce(new Error('SERVICE_NOT_AVAILABLE')),
    'プッシュ通知が届きませんでした。',
    /Failed in getInstanceId.*SERVICE_NOT_AVAILABLE/,
  ],
  [
    'the service does not take the token',
    () => nursery.failures.next('POST fcm/token/report', { status: 500, body: { msg: 'full' } }),
    'エラーが発生しました。しばらくしてからもう一度お試しください。',
    /Failed in reportToken.*500.*full/,
  ],
  [
    'the service does not send',
    () => nursery.failures.next('POST fcm/zt/push-for-test', { cut: true }),
    'エラーが発生しました。しばらくしてからもう一度お試しください。',
    /Failed in fcmPushTest/,
  ],
])('%s: the teacher and support are told, and no secret', async (_, arrange, text, log) => {
  arrange();
  await press('テスト開始');
  expect(screen.getByText(text)).toBeVisible();
  await wait(60);
  const [end, ...others] = getEnds().map((content) => JSON.stringify(content));
  expect(others).toEqual([]);
  expect(end).toMatch(log);
  expect(end).not.toContain(store.getState().auth.token);
  expect(getReports()).toHaveLength(1);
});
