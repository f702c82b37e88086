import { useState } from 'react';
import { Operation } from '@/common/bizLog';
import { useAlert, useConfirm } from '@/components/alerts';
import { noCacheQueryKeys, useMutation } from '@/core/query';
import { i18nKeys } from '@/i18n';
import { deleteFile } from '../api';
import { toLogEntry } from './log';

interface Deletion {
  fileId: number;
  fileName: string;
  /** The folder in which the file lies, as the user reads it. */
  path: string;
  onCallBack?: () => void;
}

export function useDeleteFile() {
  const alert = useAlert();
  const title = i18nKeys.QK_FILE_BOX;
  const confirm = useConfirm(title, i18nKeys.QK_FILE_BOX_DELETE_CONFIRM_INFO);
  const [deletingIds, setDeletingIds] = useState<readonly number[]>([]);

  const { mutate } = useMutation(({ fileId }: Deletion) => deleteFile(fileId), {
    isParallel: true,
    refreshes: [noCacheQueryKeys.qkFileBox.qkFileList.toKey()],
    log: ({ fileName, path }) =>
      toLogEntry(Operation.delete, {
        operationType: 'delete',
        targetPath: path,
        fileNames: [fileName],
      }),
    onMutate: ({ fileId }) => setDeletingIds((ids) => [...ids, fileId]),
    onSettled: (_, __, { fileId }) => setDeletingIds((ids) => ids.filter((id) => id !== fileId)),
    onSuccess(isDeleted, { onCallBack }) {
      if (isDeleted) onCallBack?.();
      else alert({ title, message: i18nKeys.QK_FILE_BOX_DELETE_FILE_FAIL_MESSAGE });
    },
  });
  return {
    deleteFile: (deletion: Deletion) => confirm(() => mutate(deletion)),
    isDeleting: deletingIds.length > 0,
    /** One list deletes several files at a time. */
    deletingIds,
  };
}
