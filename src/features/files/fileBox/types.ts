import type { QkCloudCategoryPublicType, QkCloudCategoryStatus } from '@/common/constant';

export interface FileBoxDirectory {
  id: number;
  name: string;
  /** The folder lies in the tree of the attachments that the features have filed. */
  isSystem: boolean;
  /** The feature whose attachments the folder holds; on the folders below the system root. */
  systemType?: string;
  children?: FileBoxDirectory[] | null;
}

interface ClassOfYear {
  name: string;
  year: number;
}

/** Under which conditions guardians see a file. */
export interface FileBoxCategory {
  id: number;
  name: string;
  status: QkCloudCategoryStatus;
  /** An empty bound is no limit on that side. */
  publicStartTime?: string | null;
  publicEndTime?: string | null;
  publicType: QkCloudCategoryPublicType;
  classList?: ClassOfYear[] | null;
  clubList?: ClassOfYear[] | null;
}

export interface FileBoxFile {
  id: number;
  name: string;
  /** The address of the blob; some old files have none. */
  url?: string | null;
  size: number;
  createDate: string;
  directoryId: number;
  /** The teacher who has uploaded the file. */
  creatorId?: number | null;
  isSystem: boolean;
  /** Empty or 0 when guardians do not see the file. */
  categoryId?: number | null;
  categoryName?: string | null;
  categoryStatus?: QkCloudCategoryStatus | null;
}

/** The institution's cloud storage, in bytes. */
export interface StorageUsage {
  maxSizeB: number;
  totalUsedSizeB: number;
}
