import { i18nKeys, useTranslate } from '@/i18n';
import { type UploadProcessEntry, useFileUploadContext } from '../upload/FileUploadContext';

export interface NamedFile {
  fileName: string;
}

/** What stands in brackets behind the name of a file; nothing before its upload has begun. */
export function useUploadProgress(
  { fileName }: NamedFile,
  uploadProcessList?: readonly UploadProcessEntry[],
) {
  const translate = useTranslate();
  const context = useFileUploadContext();
  const list = uploadProcessList ?? context.uploadProcessList;
  const entry = list.find((candidate) => candidate.fileName === fileName);
  if (!entry) return { text: '', isFailed: false };
  const { uploadFailed: isFailed, percentProgress } = entry;
  const progress = isFailed
    ? translate(i18nKeys.QK_ERROR)
    : `${(percentProgress * 100).toFixed(2)}%`;
  return { text: `(${progress})`, isFailed };
}
