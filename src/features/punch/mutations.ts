import { layChanges } from '@/common/changes';
import type { PunchType } from '@/common/constant';
import { noCacheQueryKeys, useMutation, useQueryClient } from '@/core/query';
import {
  checkPunchExistAsync,
  checkTeacherAsync,
  doPunchAsync,
  getPunchListAsync,
  getQrCodeAsync,
  modifyPunchAsync,
} from './api';
import { getCorrectionEntry, getManualPunchEntry } from './operationLog';
import type {
  PunchExistRow,
  PunchKid,
  PunchListRequest,
  PunchModifyRequest,
  PunchQrCodeRecord,
  PunchRecordRow,
  PunchRequest,
} from './types';

/** What parents have pressed on the kiosk. */
export interface PunchPress {
  punchType: PunchType;
  kids: PunchKid[];
  guardian?: { id: number; value: string };
}

/** Looks who of the kids has such a punch already. */
export const useCheckPunchExist = (onSuccess: (rows: PunchExistRow[], press: PunchPress) => void) =>
  useMutation(
    ({ punchType, kids }: PunchPress) =>
      checkPunchExistAsync({ kidIdList: kids.map(({ id }) => id), punchType }),
    { isSingle: true, onSuccess },
  );

interface Punch {
  body: PunchRequest;
  guardianName: string;
}

export const useRealDoPunch = (onSuccess: (punchType: PunchType) => void) =>
  useMutation(({ body }: Punch) => doPunchAsync(body), {
    log: ({ body, guardianName }) => getManualPunchEntry(body, guardianName),
    onSuccess: (_, { body }) => onSuccess(body.punchType),
  });

const { punchRecord } = noCacheQueryKeys.punch;

interface Correction {
  body: PunchModifyRequest;
  kidName: string;
}

/** Writes both times of a kid's day; the list shows them at once. */
function useUpsertPunch(onSuccess: () => void) {
  const client = useQueryClient();
  return useMutation(({ body }: Correction) => modifyPunchAsync(body), {
    log: ({ body, kidName }) => getCorrectionEntry(body, kidName),
    refreshes: [punchRecord.toKey()],
    onSuccess(_, { body: { kidId, date, ...times } }) {
      client.setQueriesData<PunchRecordRow[] | null>(
        { queryKey: punchRecord.toKeyWithArgs({ date }) },
        (rows) => rows?.map((row) => (row.kidId === kidId ? { ...row, ...times } : row)),
      );
      onSuccess();
    },
  });
}

/** The two times as they are corrected: "HH:mm", or empty without a punch. */
export const toTimes = ({ goSchoolPunchTime, leaveSchoolPunchTime }: PunchRecordRow) => ({
  goSchoolPunchTime: goSchoolPunchTime?.slice(0, 5) ?? '',
  leaveSchoolPunchTime: leaveSchoolPunchTime?.slice(0, 5) ?? '',
});

interface CorrectedTimes {
  /** As it was when the correction began. */
  row: PunchRecordRow;
  times: ReturnType<typeof toTimes>;
  /** The list in which the row stands. */
  request: PunchListRequest;
}

/**
 * Corrects the day of a kid, whose parents may punch meanwhile: a time that was not changed here is sent as it
 * is by now.
 */
export function useCorrectTimes(onSuccess: () => void) {
  const { mutate: upsert, isLoading: isWriting } = useUpsertPunch(onSuccess);
  const { mutate: correctTimes, isLoading: isReading } = useMutation(
    ({ request }: CorrectedTimes) => getPunchListAsync(request),
    {
      isSingle: true,
      onSuccess(rows, { row, times, request: { date } }) {
        const { kidId, name: kidName } = row;
        const newest = rows.find((other) => other.kidId === kidId) ?? row;
        const body = { kidId, date, ...layChanges(toTimes(newest), toTimes(row), times) };
        upsert({ body, kidName });
      },
    },
  );
  return { correctTimes, isSaving: isReading || isWriting };
}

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
