import { useAlert } from '@/components/alerts';
import { i18nKeys } from '@/i18n';

/** In bytes, for all files of a record or of one upload together. */
export const MAX_ATTACHMENTS_SIZE = 100 * 1024 * 1024;

/** A file as any of the records names it. */
interface RecordedFile {
  fileName?: string | null;
  FileName?: string | null;
  name?: string | null;
  size?: number | null;
  Size?: number | null;
}

const getName = ({ fileName, FileName, name }: RecordedFile) => fileName || FileName || name || '';

const sumSizes = (files: readonly RecordedFile[]) =>
  files.reduce((sum, { size, Size }) => sum + (size || Size || 0), 0);

/** Which files can join those that are there: of each name only the first, and not too much in all. */
export function validateAppendFiles<File extends RecordedFile>(
  attachments: readonly RecordedFile[],
  files: readonly File[],
) {
  const names = new Set(attachments.map(getName));
  const noDuplicateAppendFiles = files.filter((file) => {
    const isNew = !names.has(getName(file));
    names.add(getName(file));
    return isNew;
  });
  const size = sumSizes(attachments) + sumSizes(noDuplicateAppendFiles);
  return {
    noDuplicateAppendFiles,
    hasDuplicateFile: noDuplicateAppendFiles.length < files.length,
    isOverLimitSize: size > MAX_ATTACHMENTS_SIZE,
  };
}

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
