import { useConfirm } from '@/components/alerts';
import { i18nKeys } from '@/i18n';

interface ConfirmOptions {
  /** A text key. */
  message?: string;
  onOk?: () => void;
  onCancel?: () => void;
}

export function useConfirmForNotice() {
  const confirm = useConfirm(i18nKeys.QK_NOTICE, i18nKeys.NOTICE_SEND_CONFIRM);
  return ({ message, onOk, onCancel }: ConfirmOptions) =>
    confirm(() => onOk?.(), message, onCancel);
}
