import { useEffect, useEffectEvent } from 'react';
import { getDateStr } from '@/common/dates';
import { dailyTasksSlice, store } from '@/core/store';

const { setCheckSystemMessageFlag, setCheckSystemExpirationNoticeFlag } = dailyTasksSlice.actions;

const setDay = {
  checkSystemMessageFlag: setCheckSystemMessageFlag,
  checkSystemExpirationNoticeFlag: setCheckSystemExpirationNoticeFlag,
};

/** Asks the service when the tabs open, at most once a day on this device. */
export function useDailyCheck(flag: keyof typeof setDay, check: (today: string) => Promise<void>) {
  const run = useEffectEvent(async () => {
    const today = getDateStr(new Date());
    if (store.getState().dailytasks[flag] === today) return;
    // Before the request, so that opening the tabs anew meanwhile does not ask again.
    store.dispatch(setDay[flag](today));
    await check(today);
  });

  useEffect(() => {
    run().catch(() => {
      // These messages are a courtesy; tomorrow asks again.
    });
  }, []);
}
