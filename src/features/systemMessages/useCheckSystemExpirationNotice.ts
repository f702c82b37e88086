import { useEffect, useEffectEvent } from 'react';
import { getDateStr } from '@/common/dates';
import { useAlert } from '@/components/alerts';
import { dailyTasksSlice, store } from '@/core/store';
import { getSystemExpirationNotices } from './api';

/** Once a day: what the service says of this device's system and version. */
export function useCheckSystemExpirationNotice() {
  const alert = useAlert();

  const check = useEffectEvent(async () => {
    const today = getDateStr(new Date());
    if (store.getState().dailytasks.checkSystemExpirationNoticeFlag === today) return;
    // Before the request, so that opening the tabs anew meanwhile does not ask again.
    store.dispatch(dailyTasksSlice.actions.setCheckSystemExpirationNoticeFlag(today));
    const { rows } = await getSystemExpirationNotices(today);
    for (const { name, content } of rows) alert({ title: name, message: content });
  });

  useEffect(() => {
    check().catch(() => {
      // The notices are a courtesy; tomorrow asks again.
    });
  }, []);
}
