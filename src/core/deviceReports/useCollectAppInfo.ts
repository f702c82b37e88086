import { useEffect } from 'react';
import { getDateStr } from '@/common/dates';
import { dailyTasksSlice, store, useSelector } from '@/core/store';
import { notifications } from '@/platform/notifications';
import { push } from '@/platform/push';
import { recordAppInfo } from './api';
import { getDefaultRecordAppInformationData } from './appInformation';

async function reportAppInfo(): Promise<void> {
  const { auth, fcmToken } = store.getState();
  if (!auth.user || !auth.institution) return;
  const record = getDefaultRecordAppInformationData(
    auth.user.email,
    auth.institution.id,
    'saveAppInfo',
  );
  record.firebase.iidToken = fcmToken || (await push.getToken());
  record.openNotice = await notifications.isAuthorized();
  await recordAppInfo(record);
}

/** Tells the service once a day which version and device the account uses. */
export function useCollectAppInfo(): void {
  const lastDay = useSelector((state) => state.dailytasks.collectAppInfoFlag);

  useEffect(() => {
    const today = getDateStr(new Date());
    if (lastDay === today) return;
    store.dispatch(dailyTasksSlice.actions.setCollectAppInfoFlag(today));
    reportAppInfo().catch(() => {
      // The report of the next day makes up for it.
    });
  }, [lastDay]);
}
