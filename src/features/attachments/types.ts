import type { UploadOption } from '@/features/files';

/** Where an attachment under edit comes from; one that came with the saved record has no source. */
export const AttachmentSource = {
  AlreadySaved: 'alreadySaved',
  /** A file of the device, uploaded during this edit. */
  Local: 'local',
  /** A file of the school file box, not uploaded again. */
  FileBox: 'fileBox',
} as const;
export type AttachmentSource = (typeof AttachmentSource)[keyof typeof AttachmentSource];

/** What an attachment carries only while its record is edited. */
interface UnderEdit {
  source?: AttachmentSource;
  uploadOption?: UploadOption;
}

/** A stored file as notices and calendar events carry it. */
export interface AttachmentRecord extends UnderEdit {
  fileName: string;
  /** The blob's address. Records without one name the container and the blob instead. */
  url?: string | null;
  containerName?: string | null;
  blobName?: string | null;
  size: number;
}

/** A stored file as tasks and replies carry it. */
export interface TaskAttachment extends UnderEdit {
  FileName: string;
  Url: string;
  size: number;
  /** 2 on every attachment that this app adds. */
  version?: number;
}
