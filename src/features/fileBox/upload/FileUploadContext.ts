import { createContext, useContext } from 'react';
import type { PickedFile, UploadOption } from '@/features/files';

/** How far one of the files has come; it is found by its name. */
export type UploadProcessEntry = UploadOption;

export interface UploadRequest {
  /** The folder of the file box. */
  directoryId: number;
  files: readonly PickedFile[];
  remark: string;
  /** The folder as the user reads it. */
  path: string;
  onSuccess: () => void;
  /** The files are not in the folder; the user has been told why. */
  onError: () => void;
}

export interface StopRequest {
  onCancelSuccess: () => void;
  /** It was too late: the files are in the folder. */
  onUploadComplete: () => void;
}

export interface FileUpload {
  upload: (request: UploadRequest) => void;
  /** Asks first. */
  cancel: (request: StopRequest) => void;
  isUploading: boolean;
  /** It is not known yet how much room there is. */
  isLoading: boolean;
}

interface FileUploadState extends FileUpload {
  uploadProcessList: readonly UploadProcessEntry[];
}

const doNothing = () => {};

export const FileUploadContext = createContext<FileUploadState>({
  upload: doNothing,
  cancel: doNothing,
  isUploading: false,
  isLoading: false,
  uploadProcessList: [],
});

/** The upload of the screen. */
export const useFileUploadContext = () => useContext(FileUploadContext);
