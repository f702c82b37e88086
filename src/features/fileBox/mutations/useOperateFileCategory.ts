import { Operation } from '@/common/bizLog';
import { useConfirm } from '@/components/alerts';
import { noCacheQueryKeys, useMutation } from '@/core/query';
import { i18nKeys, useTranslate } from '@/i18n';
import { markFileCategory, unMarkFileCategory } from '../api';
import type { FileBoxCategory, FileBoxFile } from '../types';
import { toLogEntry } from './log';

const { qkFile, qkFileList } = noCacheQueryKeys.qkFileBox;

interface CategoryChange {
  file: FileBoxFile;
  categoryName: string;
  /** Without one the publication stops. */
  categoryId?: number;
  onSuccess?: () => void;
}

const useCategoryChange = () =>
  useMutation(
    ({ file, categoryId }: CategoryChange) =>
      categoryId === undefined
        ? unMarkFileCategory(file.id)
        : markFileCategory(file.id, categoryId),
    {
      isParallel: true,
      refusals: {
        QKFILE_MARK_CATEGORY_ERROR_CATEGORY_NOT_FOUND:
          i18nKeys.QK_FILE_BOX_CATEGORY_NOT_FOUND_MESSAGE,
      },
      refreshes: ({ file }) => [qkFileList.toKey(), qkFile.toKeyWithArgs(file.id)],
      log: ({ file, categoryName, categoryId }) =>
        toLogEntry(Operation.change, {
          operationType: categoryId === undefined ? 'unMarkCategory' : 'markCategory',
          fileNames: [file.name],
          categoryName,
        }),
      onSuccess: (_, { onSuccess }) => onSuccess?.(),
    },
  );

/** Shows a file to guardians under a category, and takes it out of their sight again. */
export function useOperateFileCategory() {
  const translate = useTranslate();
  const confirm = useConfirm(i18nKeys.QK_FILE_BOX);
  const marking = useCategoryChange();
  const unMarking = useCategoryChange();
  return {
    isUpdating: marking.isLoading,
    isDeleting: unMarking.isLoading,

    markFileCategory(file: FileBoxFile, category: FileBoxCategory, onSuccess: () => void) {
      const { id: categoryId, name: categoryName } = category;
      const names = { fileName: file.name, categoryName };
      const question = translate(i18nKeys.QK_FILE_BOX_SET_CATEGORY_CONFIRM_INFO, names);
      confirm(() => marking.mutate({ file, categoryName, categoryId, onSuccess }), question);
    },

    unMarkFileCategory(file: FileBoxFile, categoryName: string, onSuccess?: () => void) {
      confirm(
        () => unMarking.mutate({ file, categoryName, onSuccess }),
        i18nKeys.QK_FILE_BOX_DELETE_FILE_CATEGORY_CONFIRM_INFO,
      );
    },
  };
}
