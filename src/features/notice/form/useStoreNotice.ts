import { AzureStorageModule } from '@/common/blobs';
import { type Edit, useSharedSave } from '@/components/form';
import { Refusal } from '@/core/http';
import { getShownRows, useSendOnce } from '@/core/query';
import { useMixinAttachments } from '@/features/attachments';
import { create, getDetail, update } from '../api';
import { noticeLists } from '../queries';
import { type NewNotice, type NoticeRecord, NoticeStatus, type NoticeSummary } from '../types';
import { findMistake } from './buildNotice';
import { findOvergrown, merges, withoutRemoved } from './merges';
import { type NoticeForm, toNoticeForm } from './noticeForm';
import { correctArrived, demandEditable, findArrived } from './storedNotice';

export interface NoticeSave {
  /** As the form shows it. */
  notice: NewNotice;
  edit: Edit<NoticeForm>;
  /** Makes a notice of what the form would hold. */
  build: (form: NoticeForm) => NewNotice;
}

export interface SaveOptions {
  noticeId?: number;
  /** Of the stored notice that is edited. */
  preStatus?: NoticeStatus;
}

/** Stores a notice: what several may have written in a draft, or what goes to families. */
export function useStoreNotice({ noticeId, preStatus }: SaveOptions) {
  const { syncAndCopyAttachments } = useMixinAttachments({ module: AzureStorageModule.notice });
  const saveShared = useSharedSave<NoticeForm>();
  const sendOnce = useSendOnce<NewNotice, NoticeRecord>({
    find: findArrived,
    getKnown: () => getShownRows<NoticeSummary>(noticeLists).map(({ id }) => id),
    correct: correctArrived,
  });

  async function saveDraft(id: number, { notice, edit, build }: NoticeSave) {
    // As the service will give them back: after a lost answer they have to be known again.
    const written = Object.entries(toNoticeForm(notice)).filter(([name]) => name in edit.changes);
    const changes: Partial<NoticeForm> = Object.fromEntries(written);
    await saveShared(
      { ...edit, changes },
      {
        read: async () => demandEditable(await getDetail(id), preStatus),
        toDraft: toNoticeForm,
        merges,
        findFault: (form, stored) =>
          findMistake(build(form)) ??
          findOvergrown(form.contentList, notice.contentList, stored.contentList ?? []),
        write: (form) => update(build(form)),
      },
    );
  }
  /** Nothing is merged into what families get. */
  async function sendStored(id: number, { notice, edit, build }: NoticeSave) {
    const newest = await getDetail(id);
    const getLeft = (shown: NoticeForm) => withoutRemoved(newest, edit.opened, shown);
    const form = getLeft(toNoticeForm(notice));
    const sent = build(form);
    await sendOnce(sent, async () => {
      demandEditable(newest, preStatus);
      const msgKey = findMistake(sent);
      if (msgKey) {
        // A body may have been one picture that is gone: the form must not go on showing it.
        const { contentList } = getLeft(edit.opened);
        edit.rebase({ contentList }, { contentList: form.contentList });
        throw new Refusal({ msgKey });
      }
      await update(sent);
    });
  }
  return async ({ notice: shown, ...save }: NoticeSave) => {
    const attachments = await syncAndCopyAttachments(shown.attachments, shown.title);
    const notice = { ...shown, attachments };
    if (noticeId === undefined) await sendOnce(notice, () => create(notice));
    else if (notice.status === NoticeStatus.Draft) await saveDraft(noticeId, { notice, ...save });
    else await sendStored(noticeId, { notice, ...save });
  };
}
