import { useCallback, useEffect, useRef, useState } from 'react';
import { useAlert } from '@/components/alerts';
import { useStableCallback } from '@/core/hooks';
import { useOnNetStateChange } from '@/core/query';
import { type PunchQrCodeRecord, useTick } from '@/features/station';
import { i18nKeys } from '@/i18n';
import { useCreateQrCode } from '../../mutations';

const MAX_CLOCK_DIFFERENCE = 5 * 60_000;
/** Before its end, so that nobody scans a code that is about to expire. */
const RENEWAL = 30_000;

/** The station's present code. An old one stays until there is a new one. */
export function useQrCode(): PunchQrCodeRecord | undefined {
  const alert = useAlert();
  const [qrCode, setQrCode] = useState<PunchQrCodeRecord>();
  const wasClockWrong = useRef(false);

  const { mutate } = useCreateQrCode((answer) => {
    const difference = Math.abs(Date.now() - Date.parse(answer.serverTime));
    const isClockWrong = difference > MAX_CLOCK_DIFFERENCE;
    if (!isClockWrong) setQrCode(answer);
    // Once is enough: the next attempts follow each second.
    else if (!wasClockWrong.current) alert({ message: i18nKeys.PUNCH_TIME_ZONE_NON_JAPAN });
    wasClockWrong.current = isClockWrong;
  });
  const create = useStableCallback(() => mutate());
  useEffect(() => create(), [create]);

  // By hand, for the clock begins a new second with each other function.
  const renew = useCallback(() => {
    // A time that cannot be read has passed.
    if (qrCode && !(Date.parse(qrCode.overdue) - Date.now() > RENEWAL)) create();
  }, [qrCode, create]);
  useTick(renew);

  const wasOffline = useRef(false);
  useOnNetStateChange(({ isConnected }) => {
    // A tablet may start before its network does, and nobody stands there to open the station again.
    if (isConnected && wasOffline.current && !qrCode) create();
    wasOffline.current = isConnected === false;
  });
  return qrCode;
}
