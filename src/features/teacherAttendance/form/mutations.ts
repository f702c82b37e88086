import { type BizLogContent, logBizStart, Module, Operation } from '@/common/bizLog';
import { useMutation } from '@/core/query';
import { createTeacherApply, editTeacherApply } from '../api';
import type { useHandleUpsertResult } from '../saving';
import { useInvalidQueries } from '../shared';
import type { TeacherApplyInput, TeacherApplyParts } from '../types';

interface Saving {
  /** That of the application being edited. */
  id: number | undefined;
  applicant: Pick<TeacherApplyInput, 'applySettingId' | 'teacherId' | 'type'>;
  part: TeacherApplyParts;
  log: BizLogContent;
  onAnswer: ReturnType<typeof useHandleUpsertResult>;
}

async function save({ id, applicant, part, log }: Saving) {
  const operation = id === undefined ? Operation.add : Operation.update;
  const endLog = logBizStart(Module.teacherApply, operation, log);
  const result =
    id === undefined
      ? await createTeacherApply({ ...applicant, isInstead: false, ...part })
      : await editTeacherApply({ id, input: part });
  return { result, endLog };
}

/** Files an application, or changes one. */
export const useSaveApplication = () =>
  useMutation(save, {
    isSingle: true,
    onSuccess: ({ result, endLog }, { onAnswer }) => onAnswer(result, endLog),
    // Its answer may have been lost.
    onError: useInvalidQueries(),
  });
