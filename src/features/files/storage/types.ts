import type { LocalFile, UploadProgress, UploadResult } from '../types';

export interface UploadPrepareInfo {
  /** The address of the storage account, without a "/" at its end. */
  baseUri: string;
  containerName: string;
  /** The signature that lets anybody write for some minutes: it must reach no record, log or alert. */
  sas: string;
  /** The name of the blob of each file. */
  guidList: string[];
}

export interface UploadFilesOptions<File extends LocalFile = LocalFile> {
  /** How long the files may take, in minutes; 5 without it. */
  sasExpiredMinutes?: number;
  /** Stops every transfer that has not ended yet. */
  abortSignal?: AbortSignal;
  onProgress?: (progress: UploadProgress, file: File) => void;
  /** Called once for each file, as soon as it has ended. */
  onComplete?: (result: UploadResult<File>) => void;
}

/** Where a video and its poster go, and the signed addresses at which they can be written. */
export interface TransferVideoUploadInfo {
  url: string;
  thumbUrl: string;
  sasUrl: string;
  thumbSasUrl: string;
}
