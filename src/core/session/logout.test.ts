import { queryClient } from '@/core/query';
import { authSlice, store } from '@/core/store';
import { notifications } from '@/platform/notifications';
import { push } from '@/platform/push';
import { settle } from '@/testing/device';
import { nursery, signIn } from '@/testing/nursery';
import { logout } from './logout';

const REMOVE = 'POST fcm/token/remove';

test('the device forgets the account and the service forgets the device', async () => {
  await signIn();
  const token = await push.getToken();
  queryClient.setQueryData(['kids'], []);
  await notifications.setBadgeCount(3);
  logout();
  await settle();

  expect(store.getState().auth).toEqual(authSlice.getInitialState());
  expect(queryClient.getQueryCache().getAll()).toEqual([]);
  expect(await notifications.getBadgeCount()).toBe(0);
  expect(await push.getToken()).not.toBe(token);
  const body = { token, email: 'principal@hidamari.example', osType: 'ios', clientType: 'zt' };
  expect(nursery.requests(REMOVE)).toMatchObject([{ body }]);
});

test('with its token kept, the account can choose an institution again', async () => {
  await signIn();
  const { token } = store.getState().auth;
  nursery.failures.next(REMOVE, { cut: true });
  logout(true);
  expect(store.getState().auth).toEqual({ ...authSlice.getInitialState(), token });
  await settle();
});
