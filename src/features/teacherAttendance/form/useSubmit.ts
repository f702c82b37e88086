import type { BizLogContent } from '@/common/bizLog';
import { useAlert } from '@/components/alerts';
import { useTeacherQuery } from '@/core/teacher';
import { useConfirmSaveApply, useHandleUpsertResult } from '../saving';
import type { TeacherApplyDetail, TeacherApplyParts, TeacherApplySettingEx } from '../types';
import { useSaveApplication } from './mutations';

interface Form {
  setting: TeacherApplySettingEx;
  /** The application being edited. */
  detail: TeacherApplyDetail | undefined;
  /** What messages call the application: a text key or a text. */
  name: string;
  /** The day that it concerns. */
  date: Date;
}

interface Filled {
  /** What keeps it from being sent: a text key or a text. */
  fault: string | undefined;
  part: TeacherApplyParts;
  log: BizLogContent;
}

/** Sends a form that is filled, once the teacher has confirmed it. */
export function useSubmit({ setting, detail, name, date }: Form) {
  const { data: teacher } = useTeacherQuery();
  const alert = useAlert();
  const confirm = useConfirmSaveApply();
  const onAnswer = useHandleUpsertResult(setting, date);
  const { mutate, isLoading, data } = useSaveApplication();
  const isSaved = !!data?.result.success;

  function submit({ fault, part, log: { 操作, ...log } }: Filled) {
    if (!teacher) return;
    if (fault) {
      alert({ title: name, message: fault });
      return;
    }
    const { id: applySettingId, type } = setting;
    const saving = {
      id: detail?.id,
      applicant: { applySettingId, teacherId: teacher.id, type },
      part,
      log: { 操作, 申請者: teacher.name, ...log },
      onAnswer,
    };
    confirm({ title: name, isEdit: !!detail, onOk: () => mutate(saving) });
  }
  return {
    submit,
    name,
    isReady: !!teacher,
    /** Until the form has closed. */
    isBusy: isLoading || isSaved,
    isCreating: isLoading && !detail,
    isSaved,
  };
}
