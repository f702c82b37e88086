export interface DeviceVideo {
  path: string;
  name: string;
  /** A picture of the video, as PNG. */
  still: string;
  /** Bytes. */
  size: number;
  /** Seconds. */
  duration: number;
}

interface ChooseOptions {
  /** Records a new one instead of opening the library. */
  isCamera: boolean;
  /** Seconds; the camera stops by itself, the library does not care. */
  limit: number;
}

interface TranscodeOptions {
  /** Pixels of the shorter side. */
  quality: number;
  signal?: AbortSignal;
  /** Called with shares from 0 to 1; never where there is nothing to do. */
  onProgress?: (share: number) => void;
}

export interface Videos {
  /** Rejects with a `PickFailure` when there is none, or none that the device can read. */
  choose(options: ChooseOptions): Promise<DeviceVideo>;
  /** Writes the video anew as the size asks, and gives the path of the copy. */
  transcode(path: string, options: TranscodeOptions): Promise<string>;
  /**
   * Gives the room of a video or a still that was made for the app back to the device, which would do so only
   * when it has none left.
   */
  discard(copy: string): Promise<void>;
}
