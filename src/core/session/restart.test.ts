import { type App, createDevice, putSession, settle } from '@/testing/device';

async function signIn(app: App, id: number) {
  putSession(app, id);
  app.queryClient.setQueryData([`kids of ${id}`], ['結衣']);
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
    const { user, cached } = look(next);
    expect(user).toBe(isStillSignedIn ? 1 : undefined);
    expect(isStillSignedIn ? ['kids of 1'] : []).toEqual(expect.arrayContaining(cached));

    next.logout();
    await signIn(next, 2);
    expect(look(await closed.openApp())).toEqual({ user: 2, cached: ['kids of 2'] });
  }
});
