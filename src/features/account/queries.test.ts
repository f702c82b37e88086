import { waitFor } from '@testing-library/react-native';
import { badgeSlice, store } from '@/core/store';
import { nursery, renderHookWithApp, signIn } from '@/testing/nursery';
import { useUserProfileQuery } from '.';

const getCount = () => store.getState().badge.user;

test('the session follows the profile, and starts over only when its institution has changed', async () => {
  await signIn();
  store.dispatch(badgeSlice.actions.setUser(3));
  const { result } = await renderHookWithApp(() => useUserProfileQuery(true));
  await waitFor(() => expect(result.current.isSuccess).toBe(true));
  expect(getCount()).toBe(3);

  const { id } = store.getState().auth.institution ?? {};
  for (const institution of nursery.data.institutions) {
    if (institution.id === id) institution.shortName = 'ひだまり園';
  }
  for (const account of nursery.data.accounts) account.displayName = '小山 千鶴子';
  await result.current.refetch();
  const { user, institution } = store.getState().auth;
  expect(user?.displayName).toBe('小山 千鶴子');
  expect(institution?.shortName).toBe('ひだまり園');
  expect(getCount()).toBe(0);
});

test('a profile without an account does not take the session from its owner', async () => {
  await signIn();
  const { auth } = store.getState();
  nursery.failures.next('GET profile/zt/user', { body: { data: {} } });
  const { result } = await renderHookWithApp(() => useUserProfileQuery(false));
  await waitFor(() => expect(result.current.isError).toBe(true));
  expect(store.getState().auth).toBe(auth);
});
