import { useAlert, useConfirm } from '@/components/alerts';
import { useLeaveScreen } from '@/core/navigation';
import { noCacheQueryKeys, useMutation, useQueryClient } from '@/core/query';
import { i18nKeys, useTranslate } from '@/i18n';
import {
  addDaycareTeacherTemplate,
  deleteDaycareTeacherTemplate,
  updateDaycareTeacherTemplate,
} from '../api';
import { validateNumberAbbove, validateTextAbbove } from '../inputs';
import type { InputType } from '../types';

/** The screen closes once those who show the templates have the new ones. */
function useReloadAndLeave() {
  const client = useQueryClient();
  const { leaveScreen } = useLeaveScreen();
  return async () => {
    const queryKey = noCacheQueryKeys.daycare.teacherTemplateList.toKey();
    await client.invalidateQueries({ queryKey });
    leaveScreen();
  };
}

interface WrittenTemplate {
  /** Absent for a new one. */
  id?: number;
  code: number;
  content: string;
}

/** Stores a template of the teacher's own. */
export function useSaveTeacherTemplate(inputType: InputType) {
  const translate = useTranslate();
  const alert = useAlert();
  const leave = useReloadAndLeave();
  return useMutation(
    async ({ id, code, content }: WrittenTemplate) => {
      const message =
        validateNumberAbbove(translate)(code) || validateTextAbbove(translate)(inputType)(content);
      if (message) {
        alert({ message });
        return false;
      }
      if (id === undefined) await addDaycareTeacherTemplate(inputType, code, content);
      else await updateDaycareTeacherTemplate(id, inputType, code, content);
      return true;
    },
    { isSingle: true, onSuccess: (isSaved) => isSaved && leave() },
  );
}

export function useDeleteTeacherTemplate() {
  const { DAYCARE_DELETE_CONFIRM_DAYCARE_TEACHER_TEMPLATE: question } = i18nKeys;
  const confirm = useConfirm(i18nKeys.QK_DELETE, question);
  const { mutate, isLoading } = useMutation(deleteDaycareTeacherTemplate, {
    isSingle: true,
    onSuccess: useReloadAndLeave(),
  });
  return {
    isDeleting: isLoading,
    deleteTeacherTemplate: (id: number) => confirm(() => mutate(id)),
  };
}
