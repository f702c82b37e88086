/** A picture of the school album. */
export interface QKCloudImage {
  id: number;
  imageUrl: string;
  /** May be empty; the picture itself is shown then. */
  thumbUrl?: string | null;
  imageSize?: { width: number; height: number } | null;
}

/** A video of the school album. */
export interface QKCloudVideo {
  id: number;
  videoUrl: string;
  /** The poster picture. */
  thumb?: string | null;
  /** Seconds. */
  duration?: number | null;
  /** Until then no device can be trusted to play it. */
  transcodeSucceed: boolean;
}

export interface QKCloudTag {
  id: number | string;
  code: number;
  name: string;
  remark?: string | null;
  /** Whether the tag is offered. */
  isDisplay: boolean;
}

/** Which pictures of the album are shown. */
export interface AlbumCondition {
  /** Days, both included. */
  uploadStartDate?: Date;
  uploadEndDate?: Date;
  tagIds?: QKCloudTag['id'][];
}

/** A picture as it enters the album after its upload. */
interface NewAlbumImage {
  fileName: string;
  imageUrl: string;
  thumbUrl: string;
  fileSize: number;
  imageSize: { width: number; height: number };
}

export interface BatchAddImagesRequest {
  files: NewAlbumImage[];
  teacherName: string;
  tagIds: number[];
}

export interface NewAlbumVideo {
  videoType?: number;
  videoName: string;
  duration: number;
  fileSize: number;
  videoUrl: string;
  thumb: string;
}
