import { useAlert } from '@/components/alerts';
import { i18nKeys } from '@/i18n';
import { type RecordedFile, validateAppendFiles } from './validateAppendFiles';

/** Gives the chosen files that can be added, and tells the user why others cannot. */
export function useAppendableFiles(title: string) {
  const alert = useAlert();

  return <File extends RecordedFile>(
    attachments: readonly RecordedFile[],
    files: readonly File[],
  ) => {
    const { noDuplicateAppendFiles, hasDuplicateFile, isOverLimitSize } = validateAppendFiles(
      attachments,
      files,
    );
    if (hasDuplicateFile) {
      alert({ title, message: i18nKeys.QK_FILE_BOX_APPEND_DUPLICATE_FILE_FAILURE_INFO });
    }
    if (isOverLimitSize) {
      alert({ title, message: i18nKeys.QK_FILE_BOX_APPEND_FILE_OVER_SIZE_FAILURE_INFO });
    }
    return isOverLimitSize ? [] : noDuplicateAppendFiles;
  };
}
