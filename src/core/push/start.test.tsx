import { waitFor } from '@testing-library/react-native';
import { useCollectAppInfo, useReportFCMToken } from '@/core/deviceReports';
import { queryClient } from '@/core/query';
import { usePrefetchContext } from '@/core/teacher';
import { useHomeUnhandledDataCountQuery } from '@/core/unread';
import { notifications } from '@/platform/notifications';
import { nursery, renderHookWithApp, signIn } from '@/testing/nursery';
import { useFCMHandleMessage } from './useFCMHandleMessage';

function useSignedInStart() {
  usePrefetchContext();
  useReportFCMToken();
  useFCMHandleMessage();
  useCollectAppInfo();
  // Home reads the counts as well.
  return useHomeUnhandledDataCountQuery();
}

/** What a start asks for while the launcher shows this number. */
async function start(launcherCount: number) {
  nursery.journal.length = 0;
  await notifications.setBadgeCount(launcherCount);
  const { unmount } = await renderHookWithApp(useSignedInStart);
  await waitFor(async () => {
    expect(queryClient.isFetching()).toBe(0);
    expect(await notifications.getBadgeCount()).toBe(14);
  });
  await unmount();
  return nursery.journal
    .map(({ path }) => path.replace(/^.*\/v\d\//, ''))
    .filter((path) => path !== 'fcm/badge')
    .toSorted();
}

const counts = [
  'kid/zt/coc-kids-list',
  'message/count',
  'task/zt/unread/count',
  'teacher-manage/zt/badge',
  'teacher/getGradesAndCourseTypes/false/false',
  'teacher/zt/context',
  'zt/home/data',
];

test('a start asks for everything once, whatever the launcher shows', async () => {
  await signIn();
  const reports = ['/api/app-information', 'fcm/token/report'];
  expect(await start(99)).toEqual([...reports, ...counts].toSorted());
  // A moment later the cache is fresh, unless the launcher tells of messages that came meanwhile.
  expect(await start(14)).toEqual(['teacher/zt/context']);
  expect(await start(99)).toEqual(counts);

  await queryClient.invalidateQueries();
  expect(await start(99)).toEqual(counts);
});

test('a launcher that takes no number keeps back no count', async () => {
  await signIn();
  await start(99);
  nursery.journal.length = 0;
  await notifications.setBadgeCount(99);
  const refuse = jest.spyOn(notifications, 'setBadgeCount').mockRejectedValue(new Error('refused'));
  await renderHookWithApp(useSignedInStart);
  await waitFor(() => expect(nursery.requests('POST zt/home/data')).toHaveLength(1));
  refuse.mockRestore();
});
