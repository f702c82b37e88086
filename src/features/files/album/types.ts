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
  code: string | number;
  name: string;
  remark?: string | null;
  /** Whether the tag is offered. */
  isDisplay: boolean;
}
