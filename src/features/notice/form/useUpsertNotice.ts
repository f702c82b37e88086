import { useState } from 'react';
import { layEntries } from '@/common/changes';
import { createMerger } from '@/common/mergeTexts';
import { useAlert, useConfirm, useTellWhenMissing } from '@/components/alerts';
import { useDraft } from '@/components/form';
import { useToday } from '@/core/hooks';
import { useContextQuery } from '@/core/teacher';
import { i18nKeys } from '@/i18n';
import { useInvalidateNotice, useSaveNotice } from '../mutations';
import { useCanSelectLabels } from '../noticeLabels';
import { getEditRefusal } from '../noticeState';
import { useNoticeDetail } from '../queries';
import type { NoticeRecord } from '../types';
import { buildNotice, findMistake, getValidContentList } from './buildNotice';
import { mergeBody } from './mergeBody';
import { createNoticeForm, type NoticeForm, toNoticeForm } from './noticeForm';
import { isLost } from './storedNotice';
import { useReceivingKids } from './useReceivingKids';
import { useShowNoticeList } from './useShowNoticeList';

/** The form of a notice, from its first letter to the service's answer. */
export function useUpsertNotice(noticeId?: number) {
  const alert = useAlert();
  const confirm = useConfirm(i18nKeys.QK_NOTICE, i18nKeys.NOTICE_SEND_CONFIRM);
  const showList = useShowNoticeList();
  const invalidateLists = useInvalidateNotice();
  // Who stands under the notice.
  const { data: context } = useContextQuery(({ institution, teacher }) => ({
    institution,
    teacher,
  }));
  const kids = useReceivingKids();
  const { keepSelectable } = useCanSelectLabels();

  const today = useToday();
  const query = useNoticeDetail(noticeId);
  const { data: notice } = query;
  const save = useSaveNotice({ noticeId, preStatus: notice?.status });
  const isFetching = query.isFetching || kids.isLoading;
  // A notice that has been taken stays so until the screen has gone.
  const isSaving = save.isLoading || save.isSuccess;
  const record = notice ? toNoticeForm(notice) : createNoticeForm(today);
  const [bodies] = useState(() => createMerger(mergeBody));
  const { draft, changes, opened, change } = useDraft(record, {
    title: i18nKeys.QK_NOTICE,
    asks: 'always',
  });
  const complete = (it: NoticeForm) => ({ ...it, labelIds: keepSelectable(it.labelIds) });
  const form = complete(draft);

  const refusal = query.isSuccess ? getEditRefusal(notice) : undefined;
  useTellWhenMissing(
    refusal !== undefined && !isSaving && !isLost(save.error),
    i18nKeys.QK_NOTICE,
    {
      message: refusal,
      onOk() {
        invalidateLists();
        showList();
      },
    },
  );

  function handleSave(isSaveAsDraft: boolean) {
    if (kids.loadingError) {
      kids.reload();
      alert({ title: i18nKeys.QK_NOTICE, message: i18nKeys.QK_OPERATION_ERROR });
      return;
    }
    if (!context?.teacher) return;
    const sender = { institution: context.institution, teacher: context.teacher };
    const build = (it: NoticeForm) =>
      buildNotice({
        ...sender,
        noticeId,
        form: it,
        isSaveAsDraft,
        kids: kids.getReceivingKids(it.receivers),
      });
    const written = build(form);
    const mistake = findMistake(written);
    if (mistake) {
      alert({ message: mistake });
      return;
    }
    // It goes out when the teacher has said and as it was written here, whatever a colleague has done meanwhile.
    const { isAuto, sendTime } = form;
    const time = isSaveAsDraft ? {} : { isAuto, sendTime };
    const { contentList: body } = changes;
    function renew(newest: NoticeRecord) {
      const stored = toNoticeForm(newest);
      const attachments = layEntries(
        stored.attachments,
        record.attachments,
        form.attachments,
        ({ url, blobName }) => url || blobName,
      );
      const contentList =
        body && isSaveAsDraft
          ? bodies.merge(stored.contentList, opened.contentList, getValidContentList(body))
          : (body ?? stored.contentList);
      return build(complete({ ...stored, ...changes, ...time, attachments, contentList }));
    }
    const send = () => save.mutate({ notice: written, renew });
    if (isSaveAsDraft) send();
    else confirm(send);
  }

  return {
    form,
    change,
    query,
    status: notice?.status,
    isFetching,
    /** Whoever has joined since the last time must not be left out. */
    isWaiting: kids.isFetching || !context?.teacher,
    handleSave,
    isSaving,
  };
}
