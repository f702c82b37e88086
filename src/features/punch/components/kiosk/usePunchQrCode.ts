import { useEffect, useEffectEvent, useState } from 'react';
import { useAlert } from '@/components/alerts';
import { useIsMountedRef, useStableCallback } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { store } from '@/core/store';
import { useTick } from '@/features/station';
import { i18nKeys } from '@/i18n';
import { appState } from '@/platform/appState';
import { useFetchQrCode } from '../../mutations';
import { useQrCodeHolder } from './qrCode';

const MAX_CLOCK_DIFFERENCE = 5 * 60_000;
/** Until a locked kiosk looks again whether somebody has set its clock. */
const CLOCK_WAIT = 60_000;

/** The present code, renewed as long as a picture of it shows. */
export function usePunchQrCode() {
  const { qrCode, setQrCode } = useQrCodeHolder();
  const [isClockWrong, setIsClockWrong] = useState(false);
  const isMounted = useIsMountedRef();
  const { mutate } = useFetchQrCode((answer) => {
    const difference = Math.abs(Date.now() - Date.parse(answer.serverTime));
    const isWrong = difference > MAX_CLOCK_DIFFERENCE;
    if (!isWrong) setQrCode(answer);
    else if (isMounted.current) setQrCode(undefined);
    setIsClockWrong(isWrong);
  });
  const fetch = useStableCallback(() => mutate());

  const fetchFirst = useEffectEvent(() => {
    if (!qrCode) fetch();
  });
  useEffect(() => fetchFirst(), []);

  const renew = useStableCallback(() => {
    // The device may have started before its network. One whose clock is wrong has a rhythm of its own.
    const isMissing = !qrCode && !isClockWrong;
    if (isMissing || (qrCode && Date.now() >= Date.parse(qrCode.overdue))) fetch();
  });
  useTick(renew);

  useClockAlert(isClockWrong, fetch);
  return qrCode;
}

/** A wrong clock ends the kiosk. A locked one would come back at once and ask again, so it waits. */
function useClockAlert(isClockWrong: boolean, fetch: () => void) {
  const alert = useAlert();
  const navigation = useNavigation();
  const tell = useEffectEvent(() => {
    alert({ message: i18nKeys.PUNCH_TIME_ZONE_NON_JAPAN });
    if (!store.getState().punchSetting.lock) navigation.navigate('punch');
  });
  useEffect(() => {
    if (!isClockWrong) return undefined;
    tell();
    const timer = setInterval(fetch, CLOCK_WAIT);
    const stop = appState.subscribe((state) => {
      if (state === 'active') fetch();
    });
    return () => {
      clearInterval(timer);
      stop();
    };
  }, [isClockWrong, fetch]);
}
