import { createContext, useContext } from 'react';
import { i18nKeys, useTranslate } from '@/i18n';
import type { UploadOption } from '../types';

export interface NamedFile {
  fileName: string;
}

/** The upload of the screen, for the chips that are told of no other. */
export const UploadProcessContext = createContext<readonly UploadOption[]>([]);

/** What stands in brackets behind the name of a file; nothing before its upload has begun. */
export function useUploadProgress(
  { fileName }: NamedFile,
  uploadProcessList?: readonly UploadOption[],
) {
  const translate = useTranslate();
  const ofScreen = useContext(UploadProcessContext);
  const list = uploadProcessList ?? ofScreen;
  const entry = list.find((candidate) => candidate.fileName === fileName);
  if (!entry) return { text: '', percent: 0, isFailed: false };
  const { uploadFailed: isFailed, percentProgress } = entry;
  const percent = percentProgress * 100;
  const text = isFailed ? translate(i18nKeys.QK_ERROR) : `${percent.toFixed(2)}%`;
  return { text: `(${text})`, percent, isFailed };
}
