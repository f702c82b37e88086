import { useConfirm } from '@/components/alerts';
import { i18nKeys } from '@/i18n';

function getQuestion(text: string, hasResponsed: boolean) {
  if (!text) return i18nKeys.COMMENT_DETAIL_RESPONSE_EDIT_CONFIRM_EMPTY;
  return hasResponsed
    ? i18nKeys.COMMENT_DETAIL_RESPONSE_EDIT_CONFIRM_EDIT
    : i18nKeys.COMMENT_DETAIL_RESPONSE_EDIT_CONFIRM_NEW;
}

/** Asks before the parents are told. */
export function useConfirmResponseText() {
  const confirm = useConfirm(i18nKeys.COMMENT_LABEL_REPLY);
  return (text: string, hasResponsed: boolean, onOk: () => void) =>
    confirm(onOk, getQuestion(text, hasResponsed));
}
