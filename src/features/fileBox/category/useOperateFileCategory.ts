/*
 * Puts a file under a category or takes it out again, each after a confirmation. Both ways build a
 * Change and hand it to their own mutation, which sends the request, logs the outcome and returns
 * the reply's msgKey. Without a msgKey the change counts as done and onDone runs; with one the
 * user gets an alert. Having two mutations keeps isUpdating and isDeleting apart.
 */
import { logBizStart, Module, Operation } from '@/common/bizLog';
import { useAlert, useConfirm } from '@/components/alerts';
import { noCacheQueryKeys, useMutation, useQueryClient } from '@/core/query';
import { i18nKeys, useTranslate } from '@/i18n';
import { type CategoryReply, markFileCategory, unMarkFileCategory } from '../api';
import { getFileBoxLogContent } from '../getFileBoxLogContent';
import type { FileBoxCategory, FileBoxFile } from '../types';

/**
 * Maps the msgKey of a refusal to the message for the user. The alert falls back to a general
 * failure message for a key that is not listed.
 */
const refusals = new Map<string, string>([
  [
    'QKFILE_MARK_CATEGORY_ERROR_CATEGORY_NOT_FOUND',
    i18nKeys.QK_FILE_BOX_CATEGORY_NOT_FOUND_MESSAGE,
  ],
]);

/**
 * The callback travels with the request as the mutation's variables, so onSuccess runs the onDone
 * of the very change that was answered.
 */
interface Change {
  file: FileBoxFile;
  categoryName: string;
  request: () => Promise<CategoryReply>;
  onDone: () => void;
}

/** Changes what guardians see. A refusal comes as an ordinary reply, and must not pass for a success. */
function useCategoryChange(operationType: 'markCategory' | 'unMarkCategory') {
  const alert = useAlert();
  const translate = useTranslate();

  async function change({ file, categoryName, request }: Change) {
    const content = { operationType, fileNames: [file.name], categoryName };
    const endLog = logBizStart(Module.albums, Operation.change, getFileBoxLogContent(content));
    const { msgKey } = await request();
    const result = msgKey ? `失敗：${translate(refusals.get(msgKey))}` : '成功';
    void endLog({ 結果: result });
    // Returned rather than thrown: for the mutation a refusal is a success too, and onSuccess has
    // to tell them apart.
    return msgKey;
  }
  return useMutation(change, {
    onSuccess(msgKey, { onDone }) {
      if (!msgKey) onDone();
      else alert({ message: refusals.get(msgKey) ?? i18nKeys.QK_FILE_BOX_SAVE_FAILURE_INFO });
    },
  });
}

/** Shows a file to guardians under a category, and takes it out of their sight again. */
export function useOperateFileCategory() {
  const translate = useTranslate();
  const confirm = useConfirm(i18nKeys.QK_FILE_BOX);
  const client = useQueryClient();
  const marking = useCategoryChange('markCategory');
  const unMarking = useCategoryChange('unMarkCategory');
  const { qkFileList, qkFile } = noCacheQueryKeys.qkFileBox;
  const refreshLists = () => void client.invalidateQueries({ queryKey: qkFileList.toKey() });

  return {
    isUpdating: marking.isLoading,
    isDeleting: unMarking.isLoading,

    markFileCategory(file: FileBoxFile, category: FileBoxCategory, onSuccess: () => void) {
      const names = { fileName: file.name, categoryName: category.name };
      const question = translate(i18nKeys.QK_FILE_BOX_SET_CATEGORY_CONFIRM_INFO, names);
      const onDone = () => {
        refreshLists();
        // useFileDetail caches the file under this same key, so an open detail page also learns of
        // its new category.
        void client.invalidateQueries({ queryKey: qkFile.toKeyWithArgs(file.id) });
        onSuccess();
      };
      const request = () => markFileCategory(file.id, category.id);
      const change = { file, categoryName: category.name, request, onDone };
      // Nothing is sent until the user agrees; the mutation starts inside the confirmation's
      // callback.
      confirm(() => marking.mutate(change), question);
    },

    unMarkFileCategory(file: FileBoxFile, categoryName: string, onSuccess?: () => void) {
      const onDone = () => {
        onSuccess?.();
        refreshLists();
      };
      const change = { file, categoryName, request: () => unMarkFileCategory(file.id), onDone };
      confirm(
        () => unMarking.mutate(change),
        i18nKeys.QK_FILE_BOX_DELETE_FILE_CATEGORY_CONFIRM_INFO,
      );
    },
  };
}
