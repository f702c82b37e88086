import { Module } from '@/common/bizLog';
import { UNICODE_CODE_POINT } from '@/common/constant';
import { endsAsBegun, type LogEntry } from '@/core/query';

const operations = {
  upload: 'ファイルをアップロード',
  move: 'ファイルを移動',
  delete: 'ファイルを削除',
  markCategory: '保護者公開設定',
  unMarkCategory: '保護者公開停止',
};

interface FileBoxOperation {
  operationType: keyof typeof operations;
  fileNames: readonly string[];
  /** Folders as the user sees them. */
  targetPath?: string;
  originPath?: string;
  categoryName?: string;
}

const isOfCategory = ({ operationType }: FileBoxOperation) =>
  operationType === 'markCategory' || operationType === 'unMarkCategory';

/** What the institution reads in its operation log about a change of the file box. */
export function getFileBoxLogContent(operation: FileBoxOperation) {
  const { operationType, fileNames, targetPath, originPath = '', categoryName } = operation;
  const isCategory = isOfCategory(operation);
  return {
    操作: operations[operationType],
    ...(operationType === 'move' && { '保存場所（元）': originPath }),
    ...(!isCategory && { 保存場所: targetPath }),
    ファイル名: fileNames.join(UNICODE_CODE_POINT.JP_COMMA),
    ...(isCategory && { カテゴリー: categoryName }),
  };
}

/** Only the entries about a category name their outcome; the others end as they began. */
export const toLogEntry = (operation: string, content: FileBoxOperation): LogEntry => ({
  module: Module.albums,
  operation,
  content: getFileBoxLogContent(content),
  outcome: isOfCategory(content) ? undefined : endsAsBegun,
});
