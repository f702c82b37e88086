import { Module, Operation } from '@/common/bizLog';
import { AzureStorageModule, parseBlobUrl } from '@/common/blobs';
import { useLeaveScreen } from '@/core/navigation';
import {
  endsAsBegun,
  noCacheQueryKeys,
  outcomeUnder,
  useMutation,
  useQueryClient,
  useSendOnce,
} from '@/core/query';
import { useMixinAttachments } from '@/features/attachments';
import { type PickedFile, uploadFiles } from '@/features/files';
import { i18nKeys } from '@/i18n';
import { create, deleteNotice, update } from './api';
import { hasArrived, isLost, readNewest } from './form/storedNotice';
import { useShowNoticeList } from './form/useShowNoticeList';
import { getNoticeDeleteLogContent, getNoticeUpsertLogContent } from './operationLog';
import { type ImageBlock, type NewNotice, type NoticeRecord, NoticeStatus } from './types';

/** Every tab with its classes, and every search. */
const lists = [noCacheQueryKeys.notice.list, noCacheQueryKeys.notice.searchList].map((node) =>
  node.toKey(),
);

export function useInvalidateNotice() {
  const client = useQueryClient();
  return () => {
    for (const queryKey of lists) void client.invalidateQueries({ queryKey });
  };
}

export function useDeleteNotice() {
  const { leaveScreen } = useLeaveScreen();
  return useMutation(({ id }: NoticeRecord) => deleteNotice(id), {
    refreshes: lists,
    log: (notice) => ({
      module: Module.notice,
      operation: Operation.delete,
      content: getNoticeDeleteLogContent(notice),
      ...endsAsBegun,
    }),
    onSuccess: leaveScreen,
  });
}

interface NoticeSave {
  notice: NewNotice;
  /** Lays what was changed here over the stored notice as it is by now. */
  renew: (newest: NoticeRecord) => NewNotice;
}

interface SaveOptions {
  noticeId?: number;
  /** Of the stored notice that is edited. */
  preStatus?: NoticeStatus;
}

export function useSaveNotice({ noticeId, preStatus }: SaveOptions) {
  const showList = useShowNoticeList();
  const { syncAndCopyAttachments } = useMixinAttachments({ module: AzureStorageModule.notice });
  const isEditPage = noticeId !== undefined;
  const sendOnce = useSendOnce();

  async function add(notice: NewNotice) {
    const attachments = await syncAndCopyAttachments(notice.attachments, notice.title);
    await create({ ...notice, attachments });
  }
  async function change({ renew }: NoticeSave, id: number) {
    const notice = renew(await readNewest(id));
    const attachments = await syncAndCopyAttachments(notice.attachments, notice.title);
    await update({ ...notice, attachments });
  }
  return useMutation(
    async (save: NoticeSave) => {
      const { notice } = save;
      if (isEditPage) await change(save, noticeId);
      else
        await sendOnce(
          () => add(notice),
          (since) => hasArrived(notice, since),
        );
    },
    {
      refreshes: isEditPage
        ? [...lists, noCacheQueryKeys.notice.detail.toKeyWithArgs(noticeId)]
        : lists,
      log: ({ notice }) => ({
        module: Module.notice,
        operation: isEditPage ? Operation.update : Operation.add,
        content: getNoticeUpsertLogContent(notice, isEditPage, preStatus),
        ...outcomeUnder('結果 '),
      }),
      title: i18nKeys.QK_NOTICE,
      refusals: {
        NOTICE_WRONG_SCHEDULE_TIME: i18nKeys.NOTICE_TIME_ERR,
        NOTICE_NOT_EXISTS: i18nKeys.NOTICE_NOT_EXISTS,
        NOTICE_STATUS_INVALID:
          preStatus === NoticeStatus.Draft
            ? i18nKeys.NOTICE_IS_NOT_DRAFT
            : i18nKeys.NOTICE_IS_NOT_AUTO,
      },
      onSuccess: (_, { notice }) => showList(notice.status),
      onFailureRead(error) {
        if (isEditPage && isLost(error)) showList();
      },
    },
  );
}

/** Stores a picture for the body of a notice. */
export const useUploadImage = (onUploaded: (image: ImageBlock) => void) =>
  useMutation(
    async (file: PickedFile): Promise<ImageBlock> => {
      const [result] = await uploadFiles([file], AzureStorageModule.notice);
      if (!result?.success) throw result?.error;
      const { fileName, size } = file;
      const url = result.targetUrl;
      const storageName = parseBlobUrl(url).blobName;
      return { type: 'image', content: { size, url, storageName, fileName } };
    },
    { onSuccess: onUploaded },
  );
