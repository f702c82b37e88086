import { useEffect, useEffectEvent } from 'react';
import { useAlert } from '@/components/alerts';
import { i18nKeys } from '@/i18n';
import { useInvalidateNotice } from '../mutations';
import { getPCRefusal, isUpsertByPC } from '../noticeState';
import { useNoticeDetail } from '../queries';
import { type NoticeRecord, NoticeStatus } from '../types';
import { useShowNoticeList } from './useShowNoticeList';

/** Why a stored notice cannot be edited here. */
function getRefusal(notice?: NoticeRecord) {
  if (!notice) return i18nKeys.NOTICE_NOT_EXISTS;
  if (notice.status === NoticeStatus.Sent) return i18nKeys.NOTICE_SENT_CAN_NOT_EDIT;
  return isUpsertByPC(notice) ? getPCRefusal(notice) : undefined;
}

interface LoadOptions {
  noticeId?: number;
  /** It has been sent from here, so that its answers no longer concern the form. */
  isSaved: boolean;
  fill: (notice: NoticeRecord) => void;
}

/** Loads the notice that is edited, or says why it cannot be and leads away. */
export function useLoadNotice({ noticeId, isSaved, fill }: LoadOptions) {
  const alert = useAlert();
  const showList = useShowNoticeList();
  const invalidateLists = useInvalidateNotice();
  const query = useNoticeDetail(noticeId);
  const { data: notice, isSuccess } = query;
  const refusal = isSuccess && !isSaved ? getRefusal(notice) : undefined;

  const refuse = useEffectEvent((message: string) => {
    const onPress = () => {
      invalidateLists();
      showList();
    };
    alert({
      title: i18nKeys.QK_NOTICE,
      message,
      buttons: [{ text: i18nKeys.QK_OK, onPress }],
    });
  });
  useEffect(() => {
    if (refusal) refuse(refusal);
  }, [refusal]);

  const fillForm = useEffectEvent(fill);
  useEffect(() => {
    if (notice && !refusal) fillForm(notice);
  }, [notice, refusal]);
  return query;
}
