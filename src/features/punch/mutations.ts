import { noCacheQueryKeys, useMutation } from '@/core/query';
import {
  checkPunchExistAsync,
  checkTeacherAsync,
  doPunchAsync,
  getQrCodeAsync,
  modifyPunchAsync,
} from './api';
import { startLog4ManualPunch, startLog4UpsertPunch } from './operationLog';
import type { PunchModifyRequest, PunchQrCodeRecord, PunchRequest } from './types';

export const useCheckPunchExist = () => useMutation(checkPunchExistAsync);

export const useRealDoPunch = () =>
  useMutation(async ({ body, guardianName }: { body: PunchRequest; guardianName: string }) => {
    const endLog = startLog4ManualPunch(body, guardianName);
    await doPunchAsync(body);
    void endLog();
  });

export const useUpsertPunch = () =>
  useMutation(
    async ({ body, kidName }: { body: PunchModifyRequest; kidName: string }) => {
      const endLog = startLog4UpsertPunch(body, kidName);
      await modifyPunchAsync(body);
      void endLog();
    },
    { refreshes: [noCacheQueryKeys.punch.punchRecord.toKey()] },
  );

interface Credentials {
  email: string;
  password: string;
}

export const useCheckTeacher = (onChecked: (isTeacher: boolean) => void) =>
  useMutation(({ email, password }: Credentials) => checkTeacherAsync(email, password), {
    isSingle: true,
    onSuccess: onChecked,
  });

/** Says nothing when it fails: nobody who stands before the kiosk could do anything about it. */
export const useFetchQrCode = (onSuccess: (qrCode: PunchQrCodeRecord) => void) =>
  useMutation(getQrCodeAsync, { onSuccess }, false);
