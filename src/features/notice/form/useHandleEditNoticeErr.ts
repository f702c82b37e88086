import { i18nKeys, useTranslate } from '@/i18n';
import { NoticeStatus } from '../types';
import { useConfirmForNotice } from './useConfirmForNotice';

interface Refused {
  errMsgKey?: string;
  /** Of the notice before it was edited. */
  preStatus?: NoticeStatus;
  /** Called when the user agrees that there is nothing left to save. */
  cb?: () => void;
}

function getMessage({ errMsgKey, preStatus }: Refused) {
  switch (errMsgKey) {
    case 'NOTICE_WRONG_SCHEDULE_TIME':
      return { message: i18nKeys.NOTICE_TIME_ERR, isLost: false };
    case 'NOTICE_NOT_EXISTS':
      return { message: i18nKeys.NOTICE_NOT_EXISTS, isLost: true };
    case 'NOTICE_STATUS_INVALID':
      return {
        message:
          preStatus === NoticeStatus.Draft
            ? i18nKeys.NOTICE_IS_NOT_DRAFT
            : i18nKeys.NOTICE_IS_NOT_AUTO,
        isLost: true,
      };
    default:
      return { message: i18nKeys.QK_SERVER_ERROR, isLost: false };
  }
}

/** Says why the service has not taken a notice, and gives the text. */
export function useHandleEditNoticeErr() {
  const translate = useTranslate();
  const confirm = useConfirmForNotice();
  return (refused: Refused): string => {
    const { message, isLost } = getMessage(refused);
    // Whatever can still be mended stays in the form.
    confirm({ message, onOk: isLost ? refused.cb : undefined });
    return translate(message);
  };
}
