import { waitFor } from '@testing-library/react-native';
import { logout } from '@/core/session';
import { store } from '@/core/store';
import { nursery, renderHookWithApp, settle, signIn } from '@/testing/nursery';
import { useCollectAppInfo } from './useCollectAppInfo';
import { useReportFCMToken } from './useReportFCMToken';

const { push } = window.device;
const getSources = () => nursery.requests('POST fcm/token/report').map(({ query }) => query.source);

async function showSignedInScreens() {
  const { unmount } = await renderHookWithApp(() => {
    useReportFCMToken();
    useCollectAppInfo();
  });
  await settle();
  return unmount;
}

test('the token is reported for each session, the app only once a day', async () => {
  await signIn();
  const close = await showSignedInScreens();
  expect(getSources()).toEqual(['dailyReportFCMToken']);
  const [info] = nursery.requests('POST app-information');
  const { fcmToken } = store.getState();
  expect(info?.body).toMatchObject({
    data: { openNotice: true, firebase: { iidToken: fcmToken }, extra: { source: 'saveAppInfo' } },
  });
  await close();
  logout();

  await signIn();
  await showSignedInScreens();
  expect(getSources()).toEqual(['dailyReportFCMToken']);
  expect(nursery.requests('POST app-information')).toEqual([]);
});

test('a new token is reported once', async () => {
  await signIn();
  await showSignedInScreens();
  push.refreshToken('new');
  push.refreshToken('new');
  await waitFor(() => expect(getSources()).toEqual(['dailyReportFCMToken', 'onNewToken']));
  expect(store.getState().fcmToken).toBe('new');
});

test('a report that fails disturbs nobody and waits for the next day', async () => {
  await signIn();
  const failure = nursery.failures.every('*', { status: 500, body: {} });
  const close = await showSignedInScreens();
  await close();
  failure.lift();
  expect(nursery.journal).toHaveLength(2);

  await showSignedInScreens();
  expect(nursery.journal).toHaveLength(2);
  expect(window.device.alert.current()).toBeUndefined();
});
