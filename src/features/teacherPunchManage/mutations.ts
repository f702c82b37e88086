import { useState } from 'react';
import { useMutation } from '@/core/query';
import type { PunchQrCodeRecord } from '@/features/station';
import { getQrCodeForTeacher } from './api';

/** Tells a lost connection once, not with every further attempt. */
export function useCreateQrCode(onSuccess: (qrCode: PunchQrCodeRecord) => void) {
  const [hasFailed, setHasFailed] = useState(false);
  return useMutation(
    getQrCodeForTeacher,
    {
      isReading: true,
      onSuccess(qrCode) {
        setHasFailed(false);
        onSuccess(qrCode);
      },
      onError: () => setHasFailed(true),
    },
    !hasFailed,
  );
}
