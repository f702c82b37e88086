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
  if (!entry) return { text: '', percent: 0, isFailed: false };
  const { uploadFailed: isFailed, percentProgress } = entry;
  const percent = percentProgress * 100;
  const text = isFailed ? translate(i18nKeys.QK_ERROR) : `${percent.toFixed(2)}%`;
  return { text: `(${text})`, percent, isFailed };
}
