import { useRef } from 'react';
import { isBlocked } from '@/core/errors';
import { isMaintenance } from '@/core/http';
import { useMutation, useTellFailure } from '@/core/query';
import { getLockedStation } from '@/core/store';
import type { PunchQrCodeRecord } from '@/features/station';
import { getQrCodeForTeacher } from './api';

/**
 * Tells a lost connection once, not with every further attempt, and the next one only when somebody has read that:
 * after a weekend there would be a dialog for each.
 */
export function useCreateQrCode(onSuccess: (qrCode: PunchQrCodeRecord) => void) {
  const tellFailure = useTellFailure();
  const hasFailed = useRef(false);
  return useMutation(
    getQrCodeForTeacher,
    {
      onSuccess(qrCode) {
        hasFailed.current = false;
        onSuccess(qrCode);
      },
      onError(error) {
        // After the night nobody would have taken it away, and the service is back.
        const isNightly = isMaintenance(error) && getLockedStation();
        if (!hasFailed.current && !isBlocked() && !isNightly) tellFailure({ error });
        hasFailed.current = true;
      },
    },
    false,
  );
}
