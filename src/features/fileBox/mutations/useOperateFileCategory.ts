import { logBizStart, Module, Operation } from '@/common/bizLog';
import { useConfirm } from '@/components/alerts';
import { isRefusal, Refusal } from '@/core/http';
import { noCacheQueryKeys, useMutation } from '@/core/query';
import { i18nKeys, useTranslate } from '@/i18n';
import { markFileCategory, unMarkFileCategory } from '../api';
import type { FileBoxCategory, FileBoxFile } from '../types';
import { getFileBoxLogContent } from './log';

const { qkFile, qkFileList } = noCacheQueryKeys.qkFileBox;

const categoryRefusals = new Map<string | undefined, string>([
  [
    'QKFILE_MARK_CATEGORY_ERROR_CATEGORY_NOT_FOUND',
    i18nKeys.QK_FILE_BOX_CATEGORY_NOT_FOUND_MESSAGE,
  ],
]);

interface CategoryChange {
  file: FileBoxFile;
  categoryName: string;
  /** Without one the publication stops. */
  categoryId?: number;
  onSuccess?: () => void;
}

function useCategoryChange() {
  const translate = useTranslate();

  async function change({ file, categoryName, categoryId }: CategoryChange) {
    const operationType = categoryId === undefined ? 'unMarkCategory' : 'markCategory';
    const content = { operationType, fileNames: [file.name], categoryName } as const;
    const endLog = logBizStart(Module.albums, Operation.change, getFileBoxLogContent(content));
    const reply = await (categoryId === undefined
      ? unMarkFileCategory(file.id)
      : markFileCategory(file.id, categoryId));
    if (!isRefusal(reply)) {
      void endLog({ 結果: '成功' });
      return;
    }
    const reason = categoryRefusals.get(reply.msgKey);
    void endLog({ 結果: `失敗：${translate(reason)}` });
    throw new Refusal({ msgKey: reason ?? i18nKeys.QK_FILE_BOX_SAVE_FAILURE_INFO });
  }
  return useMutation(change, {
    refreshes: ({ file }) => [qkFileList.toKey(), qkFile.toKeyWithArgs(file.id)],
    onSuccess: (_, { onSuccess }) => onSuccess?.(),
  });
}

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
