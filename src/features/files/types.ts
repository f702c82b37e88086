/** What an upload needs to know of a file on the device. */
export interface LocalFile {
  /** A file path, or an address that the device gives out for the file. */
  path: string;
  /** Without a name the last part of the path takes its place. */
  fileName?: string | null;
}

/** A file that the user has chosen or a photo just taken. */
export interface PickedFile extends LocalFile {
  /** Empty when a document came without a name. */
  fileName: string;
  /** Bytes; 0 when the device does not tell. */
  size: number;
  /** Pictures and videos only, like the members below. */
  mime?: string;
  width?: number;
  height?: number;
  /** Milliseconds; only videos last. */
  duration?: number;
}

export interface UploadProgress {
  loadedBytes: number;
  totalBytes: number;
  targetUrl: string;
}

/** How the upload of one file ended. */
export type UploadResult<File extends LocalFile = LocalFile> =
  | { file: File; success: true; targetUrl: string }
  | { file: File; success: false; error: unknown };

/** How far the upload of an attachment has come. */
export interface UploadOption {
  fileName: string;
  url: string;
  /** Bytes sent, of `total`. */
  progress: number;
  total: number;
  /** From 0 to 1. */
  percentProgress: number;
  uploadFailed: boolean;
}
