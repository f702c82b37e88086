import type { QkCloudCategoryPublicType, QkCloudCategoryStatus } from '@/common/constant';
import type { TreeNode } from '@/common/trees';

export interface FileBoxDirectory {
  id: number;
  name: string;
  /** The folder lies in the tree of the attachments that the features have filed; any other is the staff's. */
  isSystem?: boolean | null;
  /** The feature whose attachments the folder holds; on the folders below the system root. */
  systemType?: string;
  children?: FileBoxDirectory[] | null;
}

export type DirectoryNode = TreeNode<FileBoxDirectory>;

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

/** What the screen of a single file shows beside its row in a list. */
export interface FileBoxFileDetail extends FileBoxFile {
  creatorName?: string | null;
  updaterName?: string | null;
  updateDate?: string | null;
  remark?: string | null;
  category?: FileBoxCategory | null;
}

/** Blobs that become files of the file box: in a folder, or filed under the feature they belong to. */
export type FileBoxBatchAddRequest<Place = { directoryId: number }> = Place & {
  /** Stored with every file. */
  remark: string;
  teacherName: string;
  files: { name: string; url: string; size: number }[];
};

/** The institution's cloud storage, in bytes. */
export interface StorageUsage {
  maxSizeB: number;
  totalUsedSizeB: number;
}
