import { useAlert } from '@/components/alerts';
import { i18nKeys, useTranslate } from '@/i18n';

interface Question {
  /** What is saved: a text key or a text. */
  title: string;
  isEdit: boolean;
  onOk: () => void;
  onCancel?: () => void;
}

/** Asks before an application is submitted or changed. */
export function useConfirmSaveApply() {
  const translate = useTranslate();
  const alert = useAlert();
  return ({ title, isEdit, onOk, onCancel }: Question) => {
    const question = isEdit
      ? i18nKeys.TEACHER_ATTENDANCE_APPLY_EDIT_CONFIRM
      : i18nKeys.TEACHER_ATTENDANCE_APPLY_SAVE_CONFIRM;
    alert({
      title,
      message: translate(question, { title: translate(title) }),
      buttons: [
        { text: i18nKeys.QK_CANCEL, style: 'cancel', onPress: () => onCancel?.() },
        { text: i18nKeys.QK_OK, onPress: () => onOk() },
      ],
    });
  };
}
