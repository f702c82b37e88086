import { type BizLogContent, Operation } from '@/common/bizLog';
import { useAlert } from '@/components/alerts';
import { useConfirmSaveApply } from '@/components/staffApplications';
import {
  createTeacherApply,
  editTeacherApply,
  type TeacherApplyDetail,
  type TeacherApplyParts,
  type TeacherApplySettingEx,
} from '@/core/records/staffApplications';
import { useTeacherQuery } from '@/core/teacher';
import { useApplicationWrite } from '../saving';

interface Form {
  setting: TeacherApplySettingEx;
  /** The application being edited. */
  detail: TeacherApplyDetail | undefined;
  /** What messages call the application: a text key or a text. */
  name: string;
  /** The day that it concerns. */
  date: Date;
  /** Runs before the screen closes. */
  onSaved: () => void;
}

interface Filled {
  /** What keeps it from being sent: a text key or a text. */
  fault: string | undefined;
  part: TeacherApplyParts;
  log: BizLogContent;
}

/** Sends a form that is filled, once the teacher has confirmed it. */
export function useSubmit({ setting, detail, name, date, onSaved }: Form) {
  const { data: teacher } = useTeacherQuery();
  const alert = useAlert();
  const confirm = useConfirmSaveApply();
  const { id: applySettingId, type } = setting;
  const save = useApplicationWrite(
    async ({ part }: Filled) => {
      if (detail) return editTeacherApply({ id: detail.id, input: part });
      const applicant = { applySettingId, teacherId: teacher?.id ?? 0, type };
      return createTeacherApply({ ...applicant, isInstead: false, ...part });
    },
    {
      setting,
      date,
      onSaved,
      log: ({ log: { 操作, ...log } }) => ({
        operation: detail ? Operation.update : Operation.add,
        content: { 操作, 申請者: teacher?.name, ...log },
      }),
    },
  );

  function submit(filled: Filled) {
    if (!teacher) return;
    if (filled.fault) alert({ title: name, message: filled.fault });
    else confirm({ title: name, isEdit: !!detail, onOk: () => save.mutate(filled) });
  }
  return {
    submit,
    isReady: !!teacher,
    /** Until the form has closed. */
    isBusy: save.isLoading || save.isSuccess,
    isCreating: save.isLoading && !detail,
  };
}
