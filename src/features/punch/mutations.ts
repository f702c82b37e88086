import { noCacheQueryKeys, useMutation, useMutationState, useQueryClient } from '@/core/query';
import {
  checkPunchExistAsync,
  checkTeacherAsync,
  doPunchAsync,
  getQrCodeAsync,
  modifyPunchAsync,
} from './api';
import { startLog4ManualPunch, startLog4UpsertPunch } from './operationLog';
import type { PunchModifyRequest, PunchQrCodeRecord, PunchRecordRow, PunchRequest } from './types';

export const useCheckPunchExist = () => useMutation(checkPunchExistAsync);

export const useRealDoPunch = () =>
  useMutation(async ({ body, guardianName }: { body: PunchRequest; guardianName: string }) => {
    const endLog = startLog4ManualPunch(body, guardianName);
    await doPunchAsync(body);
    void endLog();
  });

const { punchRecord } = noCacheQueryKeys.punch;
const correctionKey = ['punchCorrection'];

interface Correction {
  body: PunchModifyRequest;
  kidName: string;
}

/** Corrects a kid's day. The next correction starts from the rows, which show this one as soon as it is stored. */
export function useUpsertPunch() {
  const client = useQueryClient();
  return useMutation(
    async ({ body, kidName }: Correction) => {
      const endLog = startLog4UpsertPunch(body, kidName);
      await modifyPunchAsync(body);
      void endLog();
    },
    {
      mutationKey: correctionKey,
      refreshes: [punchRecord.toKey()],
      onSuccess: (_, { body: { kidId, date, ...times } }) =>
        void client.setQueriesData<PunchRecordRow[] | null>(
          { queryKey: punchRecord.toKeyWithArgs({ date }) },
          (rows) => rows?.map((row) => (row.kidId === kidId ? { ...row, ...times } : row)),
        ),
    },
  );
}

/** The kids whose correction is on its way. */
export const useKidsInCorrection = () =>
  useMutationState({
    filters: { mutationKey: correctionKey, status: 'pending' },
    select: ({ state }) => (state.variables as Correction).body.kidId,
  });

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
