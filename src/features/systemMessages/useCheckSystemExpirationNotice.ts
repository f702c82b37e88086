import { useAlert } from '@/components/alerts';
import { getSystemExpirationNotices } from './api';
import { useDailyCheck } from './useDailyCheck';

/** Once a day: what the service says of this device's system and version. */
export function useCheckSystemExpirationNotice() {
  const alert = useAlert();
  useDailyCheck('checkSystemExpirationNoticeFlag', async (today) => {
    const { rows } = await getSystemExpirationNotices(today);
    for (const { name, content } of rows) alert({ title: name, message: content });
  });
}
