import {
  endUpload,
  type PickedFile,
  toUploadOption,
  type UploadOption,
  type UploadProgress,
  type UploadResult,
} from '@/features/files';

/** How far one of the files has come; it is found by its name. */
export type UploadProcessEntry = UploadOption;
type Change = (list: readonly UploadProcessEntry[]) => readonly UploadProcessEntry[];

/** The file box takes no file without a name or content. */
export const canBeFiled = ({ fileName, size }: PickedFile) => fileName !== '' && size > 0;

const put =
  (entry: UploadProcessEntry): Change =>
  (list) => {
    const isSame = ({ fileName }: UploadProcessEntry) => fileName === entry.fileName;
    return list.some(isSame) ? list.map((it) => (isSame(it) ? entry : it)) : [...list, entry];
  };

export const showProgress = (progress: UploadProgress, file: PickedFile): Change =>
  put(toUploadOption(progress, file));

export const showEnd =
  ({ file, success }: UploadResult<PickedFile>): Change =>
  (list) => {
    const known = list.find(({ fileName }) => fileName === file.fileName);
    if (known) return put(endUpload(known, success && canBeFiled(file)))(list);
    // Nothing of the file has been sent.
    const progress = { loadedBytes: 0, totalBytes: file.size, targetUrl: '' };
    return [...list, { ...toUploadOption(progress, file), uploadFailed: true }];
  };
