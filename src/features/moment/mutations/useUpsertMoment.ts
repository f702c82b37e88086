import type { LogBizEnd } from '@/common/bizLog';
import { useAlertError } from '@/core/errors';
import { isRefusal, Refusal } from '@/core/http';
import { noCacheQueryKeys, useQueryClient } from '@/core/query';
import { i18nKeys, useTranslate } from '@/i18n';
import { upsertMoment } from '../api';
import type { NewMoment } from '../types';
import { useShowMomentList } from '../useShowMomentList';

/** A colleague was faster. */
const refusals: Record<string, string> = {
  DRAFR_BE_DELETEED: i18nKeys.MOMENT_BEEN_DELETED_OR_SENDED_MSG,
  DRAFT_BE_SENDED: i18nKeys.MOMENT_BEEN_DELETED_OR_SENDED_MSG,
};

const { sendedListWithReceiverInfo, draftList } = noCacheQueryKeys.moment;

interface UpsertRequest {
  momentData: NewMoment;
  logBizEndFunc: LogBizEnd;
}

/** Posts a moment and returns to the lists; rejects when there was no answer. */
export function useUpsertMoment() {
  const alertError = useAlertError();
  const translate = useTranslate();
  const client = useQueryClient();
  const showMomentList = useShowMomentList();

  return async ({ momentData, logBizEndFunc }: UpsertRequest) => {
    const { id, isDraft } = momentData;
    const reply = await upsertMoment(momentData);
    const msgKey = reply?.msgKey;
    if (msgKey) {
      alertError({ error: reply, errorMessageKeyMap: refusals });
      void logBizEndFunc({ 結果: `失敗「${translate(refusals[msgKey])}」` });
    } else if (isRefusal(reply)) {
      throw new Refusal(reply ?? {});
    } else {
      void logBizEndFunc();
    }

    const stale = [
      ...(msgKey || !isDraft ? [sendedListWithReceiverInfo] : []),
      ...(msgKey || isDraft || id ? [draftList] : []),
    ];
    for (const list of stale) void client.invalidateQueries({ queryKey: list.toKey() });
    showMomentList(isDraft ? 'Draft' : 'Sended', id !== undefined);
  };
}
