import { StyleSheet, View } from 'react-native';
import { useConfirm } from '@/components/alerts';
import { deleteTheme, MainButton } from '@/components/Button';
import { i18nKeys } from '@/i18n';
import { TeacherShiftPreferenceStatus } from '../../constants';
import { useTeacherShiftPreferenceContext } from '../../context';
import { usePreferenceCancel, usePreferenceSubmit } from '../../mutations';

/** Hands the month in, or takes it back, until the deadline. */
export function SubmitCancelBtn() {
  const { yearMonth, isOverDeadline, applySetting, preferenceStatus } =
    useTeacherShiftPreferenceContext();
  const confirm = useConfirm(i18nKeys.QK_TEACHER_PREFERENCE);
  const { submit, isSubmitting } = usePreferenceSubmit(applySetting);
  const { cancel, isCancelling } = usePreferenceCancel();
  if (isOverDeadline || !applySetting || !preferenceStatus) return null;

  const isSubmitted = preferenceStatus === TeacherShiftPreferenceStatus.Submitted;
  const change = isSubmitted ? cancel : submit;
  const message = isSubmitted
    ? i18nKeys.TEACHER_PREFERENCE_CANCEL_CONFIRM_INFO
    : i18nKeys.TEACHER_PREFERENCE_SUBMIT_CONFIRM_INFO;
  return (
    <View style={styles.bar}>
      <MainButton
        loading={isSubmitting || isCancelling}
        onPress={() => confirm(() => change(yearMonth), message)}
        theme={isSubmitted ? deleteTheme : undefined}
        title={
          isSubmitted ? i18nKeys.TEACHER_PREFERENCE_CANCEL : i18nKeys.TEACHER_PREFERENCE_SUBMIT
        }
      />
    </View>
  );
}

const styles = StyleSheet.create({ bar: { paddingHorizontal: 16, paddingVertical: 10 } });
