import { buildBlobHttpHeaders } from '@/common/blobs';
import { i18nKeys } from '@/i18n';
import { crashReports } from '@/platform/crashReports';
import { putFile } from '@/platform/putFile';
import type { LocalFile, UploadProgress, UploadResult } from '../types';
import {
  getAccess,
  getFileName,
  getTargetUrl,
  TransferError,
  type UploadPrepareInfo,
} from './access';
import { untilSilence } from './untilSilence';

export interface UploadFilesOptions<File extends LocalFile = LocalFile> {
  /** How long the files may take, in minutes; 5 without it. */
  sasExpiredMinutes?: number;
  /** Stops every transfer that has not ended yet. */
  abortSignal?: AbortSignal;
  onProgress?: (progress: UploadProgress, file: File) => void;
  /** Called once for each file, as soon as it has ended. */
  onComplete?: (result: UploadResult<File>) => void;
}

const toText = (value: unknown) => (value === undefined ? 'undefined' : JSON.stringify(value));

function checkFileList(files: unknown, module: unknown) {
  const mistake = findMistake(files, module);
  if (mistake) throw new Error(`Invalid arguments, ${mistake}`);
}

function findMistake(files: unknown, module: unknown) {
  if (!files || !module) {
    return `'fileList' and 'module' are required: fileList: ${toText(files)}, module: ${String(module)}`;
  }
  if (!Array.isArray(files)) return `'fileList' must be array: fileList: ${toText(files)}`;
  if (files.length > 0) return undefined;
  return `'fileList.length' must be greater than 0: fileList.length = ${files.length}`;
}

function checkFile(file: unknown, module: unknown) {
  if (file && module) return;
  throw new Error(
    `Invalid arguments, 'file' and 'module' are required: files: ${toText(file)}, module: ${String(module)}`,
  );
}

/** A mistake of whoever watches an upload must not stop the upload. */
function tell(listener: () => void) {
  try {
    listener();
  } catch (error) {
    crashReports.log(`upload listener: ${String(error)}`);
  }
}

/** What the storage service demands with a file. */
function getTransferHeaders(fileName: string): Record<string, string> {
  const { contentType, contentDisposition } = buildBlobHttpHeaders(fileName);
  return {
    'x-ms-date': new Date().toUTCString(),
    'x-ms-version': '2018-03-28',
    'x-ms-blob-type': 'BlockBlob',
    'content-type': 'application/octet-stream',
    'x-ms-blob-content-type': contentType,
    'x-ms-blob-content-disposition': contentDisposition,
  };
}

interface BlobTransfer {
  file: LocalFile;
  /** Carries its signature. */
  url: string;
  signal?: AbortSignal;
  onProgress?: (loadedBytes: number, totalBytes: number) => void;
}

/** Writes a file of the device to a signed address, and gives the number of its bytes. */
export async function putBlob({ file, url, signal, onProgress }: BlobTransfer): Promise<number> {
  let reported = -1;
  // Devices repeat their last report, also after the transfer has ended.
  const report = (loadedBytes: number, totalBytes: number) => {
    if (loadedBytes <= reported) return;
    reported = loadedBytes;
    onProgress?.(loadedBytes, totalBytes);
  };
  const send = (ownSignal: AbortSignal, onSign: () => void) =>
    putFile({
      path: file.path,
      url,
      headers: getTransferHeaders(getFileName(file)),
      signal: ownSignal,
      onProgress(loadedBytes, totalBytes) {
        onSign();
        report(loadedBytes, totalBytes);
      },
    });
  const { status, size } = await untilSilence(send, signal).catch((error: unknown) => {
    reported = Infinity;
    throw new TransferError(String(error), i18nKeys.QK_NETWORK_ERROR);
  });
  if (status < 200 || status > 299) {
    throw new TransferError(`The storage refused a file with status ${status}.`);
  }
  // Devices may stay silent about small files, yet callers list a file from its first report on.
  if (reported < 0) report(size, size);
  return size;
}

/**
 * Stores files of the device in the folder of a feature, all at the same time. A file that fails
 * fails alone: only wrong arguments reject.
 */
export async function uploadFiles<File extends LocalFile>(
  files: readonly File[],
  module: string,
  options: UploadFilesOptions<File> = {},
): Promise<UploadResult<File>[]> {
  checkFileList(files, module);
  const { sasExpiredMinutes, abortSignal: signal, onProgress, onComplete } = options;

  async function store(file: File, index: number, access: UploadPrepareInfo) {
    const targetUrl = getTargetUrl(access, module, access.guidList[index] ?? '', getFileName(file));
    await putBlob({
      file,
      url: `${targetUrl}?${access.sas}`,
      signal,
      onProgress: (loadedBytes, totalBytes) =>
        tell(() => onProgress?.({ loadedBytes, totalBytes, targetUrl }, file)),
    });
    return targetUrl;
  }

  const access = getAccess(files.length, sasExpiredMinutes, signal);
  return Promise.all(
    files.map(async (file, index) => {
      const result = await access
        .then((granted) => store(file, index, granted))
        .then(
          (targetUrl): UploadResult<File> => ({ file, success: true, targetUrl }),
          (error: unknown): UploadResult<File> => ({ file, success: false, error }),
        );
      tell(() => onComplete?.(result));
      return result;
    }),
  );
}

export async function uploadFile<File extends LocalFile>(
  file: File,
  module: string,
  options?: UploadFilesOptions<File>,
): Promise<UploadResult<File>> {
  checkFile(file, module);
  const [result] = await uploadFiles([file], module, options);
  if (!result) throw new Error('An upload ended without a result.');
  return result;
}
