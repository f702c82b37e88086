import type { LogBizEnd } from '@/common/bizLog';
import { useMutation } from '@/core/query';
import { approve, reject } from './api';
import { useInvalidQueries } from './queries';
import type { AdmitAction, TeacherAdmitResult } from './types';

interface Decision {
  action: AdmitAction;
  /** Only one can be sent back at a time. */
  teacherAdmitIds: number[];
  remark: string;
  endLog: LogBizEnd;
}

async function decide({ action, teacherAdmitIds, remark }: Decision) {
  if (action === 'approve') return approve({ teacherAdmitIds, remark });
  const [teacherAdmitId = 0] = teacherAdmitIds;
  return [await reject({ teacherAdmitId, remark })];
}

/** Approves applications or sends one back; there is a result for each. */
export function useDecide(onAnswer: (results: TeacherAdmitResult[], endLog: LogBizEnd) => void) {
  const invalidate = useInvalidQueries();
  return useMutation(decide, {
    isSingle: true,
    onSuccess: (results, { endLog }) => onAnswer(results, endLog),
    // Also after a failure: its answer may have been lost.
    onSettled: () => invalidate(),
  });
}
