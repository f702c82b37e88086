import { createDevice, settle } from '@/testing/device';

const institution = {
  id: 10,
  code: 100,
  shortName: 'ひだまり',
  type: 811,
  branch: 1,
  workYear: 2026,
  teacherId: 5,
  teacherType: 1,
};

type App = Awaited<ReturnType<ReturnType<typeof createDevice>['openApp']>>;

async function signIn({ store, authSlice, queryClient }: App, id: number) {
  const { setInstitution, setToken, setUser, setXZrContext } = authSlice.actions;
  store.dispatch(setToken(`token-${id}`));
  store.dispatch(setUser({ id, email: `${id}@hidamari.example`, displayName: '' }));
  store.dispatch(setXZrContext('context'));
  store.dispatch(setInstitution(institution));
  queryClient.setQueryData([`kids of ${id}`], ['結衣']);
  await settle();
}

function look({ store, queryClient }: App) {
  const queries = queryClient.getQueryCache().getAll();
  return {
    user: store.getState().auth.user?.id,
    cached: queries.map(({ queryKey: [key] }) => key),
  };
}

test('whatever was written when the app closed, no account finds data of the one before', async () => {
  const device = createDevice();
  const stored = [device.storage.entries, device.secureStorage.entries];
  const first = await device.openApp();
  await signIn(first, 1);
  const before = stored.flatMap((entries) => [...entries]);
  first.logout();
  await settle();
  const after = new Map(stored.flatMap((entries) => [...entries]));
  expect(before).toHaveLength(3);

  // Each of the three writes may have been done or not.
  for (let done = 0; done < 2 ** before.length; done += 1) {
    const closed = createDevice();
    before.forEach(([key, value], index) => {
      const left = (done >> index) & 1 ? after.get(key) : value;
      const { entries } = key === 'accessToken' ? closed.secureStorage : closed.storage;
      if (left !== undefined) entries.set(key, left);
    });
    const next = await closed.openApp();
    const isStillSignedIn = next.store.getState().auth.token === 'token-1';
    expect(look(next)).toEqual(
      isStillSignedIn ? { user: 1, cached: expect.anything() } : { user: undefined, cached: [] },
    );

    next.logout();
    await signIn(next, 2);
    expect(look(await closed.openApp())).toEqual({ user: 2, cached: ['kids of 2'] });
  }
});
