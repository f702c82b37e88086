import type { QKCloudImage, QKCloudVideo } from '@/features/album';
import type { PickedFile } from '../types';

/** The sources that the file selector knows itself. */
export type FileSource =
  | 'takePhoto'
  | 'selectPhoto'
  | 'selectFile'
  | 'selectQKCloudPhoto'
  | 'selectQKCloudVideo';

/** An entry of the file selector's sheet. */
export interface FileAction {
  key: string;
  /** A text key, or plain text. */
  text: string;
  onPress: () => void;
}

/** The key of a source, a source under another text, or an entry of the screen's own. */
export type FileOption = string | (Partial<FileAction> & Pick<FileAction, 'key'>);

export interface FileSelectorProps {
  /** A text key shown above the entries. */
  title?: string;
  /** The entries in their order; all five sources when there are none. */
  options?: readonly FileOption[];
  /** Photos of the camera and the device's library. */
  photoCallback?: (photos: PickedFile[]) => void;
  fileCallback?: (documents: PickedFile[]) => void;
  qkCloudImageCallback?: (images: QKCloudImage[]) => void;
  qkCloudVideoCallback?: (videos: QKCloudVideo[]) => void;
  /** Without one the failure is shown to the user. */
  errorCallback?: (error: unknown, source: FileSource) => void;
  /** Several photos or documents at once. */
  multiple?: boolean;
  /** The most photos of one pick, in the library and in the school album. */
  maxPhotos?: number;
  /** Text key, told when more are chosen. */
  maxPhotoCountMsg?: string;
  maxVideos?: number;
  maxVideoCountMsg?: string;
  /** The JPEG quality of camera and library, from 0 to 1. */
  quality?: number;
  /** Leaves photos as large as they are. */
  isSkipCompressImage?: boolean;
  /** Forgets the filter of the school album at every opening. */
  clearFilterWhenOpenSelector?: boolean;
}

export interface FileSelectorHandle {
  open(): void;
}
