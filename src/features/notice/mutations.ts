import { logBizStart, Module, Operation } from '@/common/bizLog';
import { AzureStorageModule, parseBlobUrl } from '@/common/blobs';
import { useLeaveScreen } from '@/core/navigation';
import { noCacheQueryKeys, useMutation, useQueryClient } from '@/core/query';
import { useMixinAttachments } from '@/features/attachments';
import { type PickedFile, uploadFiles } from '@/features/files';
import { create, deleteNotice, update } from './api';
import { useHandleEditNoticeErr } from './form/useHandleEditNoticeErr';
import { useShowNoticeList } from './form/useShowNoticeList';
import { getNoticeDeleteLogContent, getNoticeUpsertLogContent } from './operationLog';
import type { ImageBlock, NewNotice, NoticeRecord, NoticeStatus } from './types';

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
      resultLabel: null,
    }),
    isSingle: true,
    onSuccess: leaveScreen,
  });
}

interface SaveOptions {
  /** The title in the form. */
  title: string;
  /** Of the stored notice that is edited. */
  preStatus?: NoticeStatus;
}

/** Gives whether the service has taken the notice; the user has then been told why not. */
export function useSaveNotice({ title, preStatus }: SaveOptions) {
  const client = useQueryClient();
  const showList = useShowNoticeList();
  const handleErr = useHandleEditNoticeErr();
  const { syncAndCopyAttachments } = useMixinAttachments({
    module: AzureStorageModule.notice,
    title,
  });
  return useMutation(
    async (notice: NewNotice) => {
      const isEditPage = notice.id !== undefined;
      const endLog = logBizStart(
        Module.notice,
        isEditPage ? Operation.update : Operation.add,
        getNoticeUpsertLogContent(notice, isEditPage, preStatus),
      );
      const settled = {
        ...notice,
        attachments: await syncAndCopyAttachments(notice.attachments),
      };
      const reply = await (isEditPage ? update(settled) : create(settled));
      const isTaken = !reply?.msgKey && reply?.success !== false;
      const failure = isTaken
        ? ''
        : handleErr({
            errMsgKey: reply?.msgKey,
            preStatus,
            cb: isEditPage ? showList : undefined,
          });
      void endLog({ '結果 ': isTaken ? '成功' : `失敗：${failure}` });
      return isTaken;
    },
    {
      refreshes: lists,
      isSingle: true,
      onSuccess(isTaken, { id, status }) {
        if (!isTaken) return;
        const queryKey = noCacheQueryKeys.notice.detail.toKeyWithArgs(id ?? 0);
        void client.invalidateQueries({ queryKey });
        showList(status);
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
    { isSingle: true, onSuccess: onUploaded },
  );
