export interface DevicePhoto {
  path: string;
  /** The device does not name every photo. */
  fileName?: string | null;
  /** The MIME type. */
  mime?: string;
  /** Bytes. */
  size: number;
  width: number;
  height: number;
  duration?: number;
}

export interface ChosenPhotos {
  /** At least one. */
  photos: DevicePhoto[];
  /** More were chosen than the limit allows: not every window for choosing keeps to it. */
  hasSurplus: boolean;
  /** Some are no pictures that the device can read. */
  hasUnreadable: boolean;
}

/** All give JPEG files and reject with a `PickFailure` when there is none. */
export interface Photos {
  /** Opens the camera for one photo. The quality goes from 0 to 1. */
  take(options: { quality: number }): Promise<DevicePhoto>;
  /** Opens the library, and gives no more photos than the limit. */
  choose(options: { limit: number; quality: number }): Promise<ChosenPhotos>;
}
