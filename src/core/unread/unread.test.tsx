import { onlineManager } from '@tanstack/react-query';
import { act, waitFor } from '@testing-library/react-native';
import { authSlice, badgeSlice, langSlice, store } from '@/core/store';
import { nursery, renderHookWithApp, served, settle, signIn } from '@/testing/nursery';
import { refreshOldHomeCounts } from './refreshCounts';
import { useHomeUnhandledDataCountQuery } from './useHomeUnhandledDataCountQuery';
import { useTaskUnreadCountQuery } from './useTaskUnreadCountQuery';
import { useUserUnhandledDataCountQuery } from './useUserUnhandledDataCountQuery';

const getBadge = () => store.getState().badge;
function useCounts() {
  useTaskUnreadCountQuery();
  useUserUnhandledDataCountQuery();
  return useHomeUnhandledDataCountQuery();
}

/** The signed-in app once every count is there. */
async function showCounts() {
  const app = await renderHookWithApp(useCounts);
  await waitFor(() => expect(app.result.current.isLoading).toBe(false));
  await settle();
  return app.result;
}

/** The signed-in teacher and institution among the nursery's records. */
function findOwn() {
  const { institution: own } = store.getState().auth;
  const teacher = nursery.data.teachers.find(({ id }) => id === own?.teacherId);
  const institution = nursery.data.institutions.find(({ id }) => id === own?.id);
  if (!teacher || !institution) throw new Error('Nobody is signed in.');
  return { teacher, institution };
}

test('an approver without classes still sees what waits for approval', async () => {
  await signIn();
  Object.assign(findOwn().teacher, { classIds: [], clubIds: [] });
  const result = await showCounts();
  expect(getBadge().home).toEqual({ ...served.home, leave: 0, comment: 0 });
  expect(result.current.cocCount).toBeUndefined();
  expect(nursery.requests('POST zt/home/data')).toEqual([]);

  // A message about a kid of somebody else.
  await act(async () => void store.dispatch(badgeSlice.actions.setHome({ leave: 1 })));
  expect(getBadge().home).toEqual({ ...served.home, leave: 0, comment: 0 });
});

test('what the institution has switched off counts for nothing', async () => {
  await signIn();
  Object.assign(findOwn().institution.switches, { allowLeave: 0, allowTeacherApplyManage: 0 });
  await showCounts();
  expect(getBadge().home).toEqual({ leave: 0, comment: 3, teacherApplyManage: 0 });
  expect(nursery.requests('GET teacher-manage/zt/badge')).toEqual([]);
});

test('the badges survive a change of the institution record, which empties them', async () => {
  await signIn();
  await showCounts();
  expect(getBadge()).toEqual(served);

  const { institution } = store.getState().auth;
  if (!institution) throw new Error('Nobody is signed in.');
  const asked = nursery.journal.length;
  await act(async () => {
    store.dispatch(authSlice.actions.setInstitution({ ...institution, shortName: '新しい名前' }));
  });
  expect(getBadge()).toEqual(served);
  expect(nursery.journal).toHaveLength(asked);

  // Until the data of another institution are there, nothing of this one counts for it.
  nursery.failures.every('GET message/count', { body: { count: 0 } });
  await act(async () => {
    store.dispatch(authSlice.actions.setInstitution({ ...institution, id: 302 }));
  });
  await settle();
  expect(getBadge()).toMatchObject({
    home: { leave: 0, comment: 0, teacherApplyManage: 0 },
    task: 0,
  });
});

test('the counts are asked for again once the signal is back, and on Home when they are old', async () => {
  const counted = () => nursery.requests('POST zt/home/data').length;
  await signIn();
  await showCounts();
  const now = jest.spyOn(Date, 'now');
  try {
    await act(async () => {
      onlineManager.setOnline(false);
      onlineManager.setOnline(true);
    });
    await settle();
    expect(counted()).toBe(2);

    await act(refreshOldHomeCounts);
    expect(counted()).toBe(2);
    now.mockReturnValue(Date.now() + 6 * 60_000);
    await act(refreshOldHomeCounts);
    expect(counted()).toBe(3);
  } finally {
    now.mockRestore();
  }
});

test('the counts speak the language of the app', async () => {
  await signIn();
  const result = await showCounts();
  expect(result.current.cocCount?.all.name).toBe('すべて');
  await act(async () => void store.dispatch(langSlice.actions.set('en-us')));
  expect(result.current.cocCount?.all.name).toBe('All');
});
