import { useCallback, useEffect, useRef, useState } from 'react';
import { useAlert } from '@/components/alerts';
import { useStableCallback } from '@/core/hooks';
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
    // The first one may have failed, and nobody stands there to open the station again.
    const rest = qrCode ? Date.parse(qrCode.overdue) - Date.now() : 0;
    // A time that cannot be read has passed.
    if (!(rest > RENEWAL)) create();
  }, [qrCode, create]);
  useTick(renew);
  return qrCode;
}
