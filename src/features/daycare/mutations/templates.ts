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

interface NewTemplate {
  code: number;
  content: string;
}

/** Writes and deletes the teacher's own templates for a field. */
export function useTeacherTemplateUpdate(inputType: InputType) {
  const translate = useTranslate();
  const alert = useAlert();
  const { DAYCARE_DELETE_CONFIRM_DAYCARE_TEACHER_TEMPLATE: question } = i18nKeys;
  const confirm = useConfirm(i18nKeys.QK_DELETE, question);
  const client = useQueryClient();
  const { leaveScreen } = useLeaveScreen();

  /** The screen closes once those who offer the templates have the new ones. */
  async function reloadTeacherTemplate() {
    const queryKey = noCacheQueryKeys.daycare.teacherTemplateList.toKey();
    await client.invalidateQueries({ queryKey });
    leaveScreen();
  }
  const saving = useMutation(
    async ({ id, code, content }: NewTemplate & { id?: number }) => {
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
    { isSingle: true, onSuccess: (isSaved) => isSaved && reloadTeacherTemplate() },
  );
  const deletion = useMutation(deleteDaycareTeacherTemplate, {
    isSingle: true,
    onSuccess: reloadTeacherTemplate,
  });
  return {
    isSaving: saving.isLoading,
    saveTeacherTemplate: (template: NewTemplate) => saving.mutate(template),
    updateTeacherTemplate: (template: NewTemplate & { id: number }) => saving.mutate(template),
    isDeleting: deletion.isLoading,
    deleteTeacherTemplate: (id: number) => confirm(() => deletion.mutate(id)),
  };
}
