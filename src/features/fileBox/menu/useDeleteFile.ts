import { useState } from 'react';
import { logBizStart, Module, Operation } from '@/common/bizLog';
import { useAlert, useConfirm } from '@/components/alerts';
import { noCacheQueryKeys, useMutation, useQueryClient } from '@/core/query';
import { i18nKeys } from '@/i18n';
import { deleteFile } from '../api';
import { getFileBoxLogContent } from '../getFileBoxLogContent';

interface Deletion {
  fileId: number;
  fileName: string;
  /** The folder in which the file lies, as the user reads it. */
  path: string;
  onCallBack?: () => void;
}

export function useDeleteFile() {
  const alert = useAlert();
  const confirm = useConfirm(i18nKeys.QK_FILE_BOX, i18nKeys.QK_FILE_BOX_DELETE_CONFIRM_INFO);
  const client = useQueryClient();
  const [deletingIds, setDeletingIds] = useState<readonly number[]>([]);

  async function run({ fileId, fileName, path }: Deletion) {
    const content = { operationType: 'delete', targetPath: path, fileNames: [fileName] } as const;
    const endLog = logBizStart(Module.albums, Operation.delete, getFileBoxLogContent(content));
    const { successCount } = await deleteFile(fileId);
    void endLog();
    return successCount > 0;
  }
  const { mutate } = useMutation(run, {
    onMutate: ({ fileId }) => setDeletingIds((ids) => [...ids, fileId]),
    onSettled: (_, __, { fileId }) => setDeletingIds((ids) => ids.filter((id) => id !== fileId)),
    onSuccess(isDeleted, { onCallBack }) {
      if (!isDeleted) {
        const message = i18nKeys.QK_FILE_BOX_DELETE_FILE_FAIL_MESSAGE;
        alert({ title: i18nKeys.QK_FILE_BOX, message });
        return;
      }
      const queryKey = noCacheQueryKeys.qkFileBox.qkFileList.toKey();
      void client.invalidateQueries({ queryKey });
      onCallBack?.();
    },
  });
  return {
    deleteFile: (deletion: Deletion) => confirm(() => mutate(deletion)),
    isDeleting: deletingIds.length > 0,
    /** One list deletes several files at a time. */
    deletingIds,
  };
}
