import type { LogBizEnd } from '@/common/bizLog';
import { useMutation } from '@/core/query';
import { deleteTeacherApply } from '../api';
import type { useHandleUpsertResult } from '../saving';
import { useInvalidQueries } from '../shared';

interface Withdrawal {
  id: number;
  endLog: LogBizEnd;
}

export const useWithdrawApplication = (onAnswer: ReturnType<typeof useHandleUpsertResult>) =>
  useMutation(({ id }: Withdrawal) => deleteTeacherApply(id), {
    isSingle: true,
    onSuccess: (result, { endLog }) => onAnswer(result, endLog),
    // Its answer may have been lost.
    onError: useInvalidQueries(),
  });
