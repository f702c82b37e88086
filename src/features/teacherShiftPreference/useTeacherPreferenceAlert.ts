import { type AlertOptions, useAlert, useConfirm } from '@/components/alerts';
import { i18nKeys } from '@/i18n';

export function useTeacherPreferenceAlert() {
  const alert = useAlert();
  return (options: AlertOptions) => alert({ title: i18nKeys.QK_TEACHER_PREFERENCE, ...options });
}

export const useConfirmDelete = () =>
  useConfirm(i18nKeys.QK_TEACHER_PREFERENCE, i18nKeys.TEACHER_PREFERENCE_DELETE_CONFIRM_INFO);
