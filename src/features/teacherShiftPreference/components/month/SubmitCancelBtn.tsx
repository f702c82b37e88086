import { useConfirm } from '@/components/alerts';
import { deleteTheme, ListButton } from '@/components/Button';
import { i18nKeys } from '@/i18n';
import { TeacherShiftPreferenceStatus } from '../../constants';
import { useTeacherShiftPreferenceContext } from '../../context';
import { usePreferenceCancel, usePreferenceSubmit } from '../../mutations';

/** Hands the month in, or takes it back, until the deadline. */
export function SubmitCancelBtn() {
  const { yearMonth, takesWishes, applySetting, preferenceStatus } =
    useTeacherShiftPreferenceContext();
  const confirm = useConfirm(i18nKeys.QK_TEACHER_PREFERENCE);
  const { submit, isSubmitting } = usePreferenceSubmit(applySetting);
  const { cancel, isCancelling } = usePreferenceCancel();
  if (!takesWishes) return null;

  const isSubmitted = preferenceStatus === TeacherShiftPreferenceStatus.Submitted;
  const change = isSubmitted ? cancel : submit;
  const message = isSubmitted
    ? i18nKeys.TEACHER_PREFERENCE_CANCEL_CONFIRM_INFO
    : i18nKeys.TEACHER_PREFERENCE_SUBMIT_CONFIRM_INFO;
  return (
    <ListButton
      // In its place from the start, so that the calendar keeps its height.
      disabled={!applySetting || !preferenceStatus}
      loading={isSubmitting || isCancelling}
      onPress={() => confirm(() => change(yearMonth), message)}
      theme={isSubmitted ? deleteTheme : undefined}
      title={isSubmitted ? i18nKeys.TEACHER_PREFERENCE_CANCEL : i18nKeys.TEACHER_PREFERENCE_SUBMIT}
    />
  );
}
