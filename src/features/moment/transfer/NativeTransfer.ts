import { putBlob } from '@/features/files';
import { alert } from '@/platform/alert';
import { PickFailure } from '@/platform/pickFailure';
import { deviceScreen } from '@/platform/screen';
import { videos } from '@/platform/videos';
import type { DeviceVideo } from '@/platform/videos/types';
import type { VideoQuality } from '../types';

/** Already translated. */
export interface TransferAlertTexts {
  exceedingMaxDurationAlertTitle: string;
  /** "{0}" stands for the minutes. */
  exceedingMaxDurationAlertMessage: string;
  exceedingMaxDurationAlertBtnText: string;
  invalidateVideoAlertTitle: string;
  invalidateVideoAlertMessage: string;
  invalidateVideoAlertBtnText: string;
}

export interface ChosenVideo {
  name: string;
  /** The path of a picture of the video. */
  thumbnail: string;
  /** Bytes. */
  size: number;
  /** Seconds. */
  duration: number;
}

export interface TransferResult {
  /** The bytes of the video as it was stored. */
  uploadSize: number;
}

/** Why a transfer ended; for its user's own wish the code is "USER_CANCEL". */
export class VideoTransferError extends Error {
  override name = 'VideoTransferError';
  readonly code: string;

  constructor(code: 'USER_CANCEL' | 'TRANSFER_FAILED', message: string) {
    super(message);
    this.code = code;
  }
}

const TAG = 'videoTransfer';

let texts: TransferAlertTexts | undefined;
let chosen: DeviceVideo | undefined;
/** Every one that was chosen, by its picture. */
const known = new Map<string, DeviceVideo>();
let running: AbortController | undefined;

function discard(...copies: string[]) {
  // What cannot be deleted now goes when the device needs the room.
  for (const copy of copies) videos.discard(copy).catch(() => undefined);
}

async function choose(isCamera: boolean, limit: number): Promise<DeviceVideo> {
  try {
    return await videos.choose({ isCamera, limit });
  } catch (error) {
    if (!(error instanceof PickFailure) || error.code !== 'noImageData' || !texts) throw error;
    alert(texts.invalidateVideoAlertTitle, texts.invalidateVideoAlertMessage, [
      { text: texts.invalidateVideoAlertBtnText },
    ]);
    throw new PickFailure('cancelled');
  }
}

async function transfer(
  { path, name, still }: DeviceVideo,
  { sasUrl, thumbSasUrl, quality }: { sasUrl: string; thumbSasUrl: string; quality: VideoQuality },
  onProgress: (percent: number) => void,
  signal: AbortSignal,
): Promise<TransferResult> {
  // Where the device has nothing to transcode, the way to the storage is all there is.
  let transcoded = 0;
  const smaller = await videos.transcode(path, {
    quality,
    signal,
    onProgress(share) {
      transcoded = 50;
      onProgress(share * transcoded);
    },
  });
  try {
    await putBlob({ file: { path: still, fileName: 'thumb.png' }, url: thumbSasUrl, signal });
    const uploadSize = await putBlob({
      file: { path: smaller, fileName: name },
      url: sasUrl,
      signal,
      onProgress: (sent, total) => onProgress(transcoded + (sent / total) * (100 - transcoded)),
    });
    return { uploadSize };
  } finally {
    discard(smaller);
  }
}

/** Lets a video be chosen, makes it smaller and stores it. It works on the video chosen last. */
export const NativeTransfer = {
  initI18n(alertTexts: TransferAlertTexts) {
    texts = alertTexts;
  },

  /** The limit is told in seconds. Rejects with a `PickFailure`; the user knows already why. */
  async chooseVideo(record: boolean, limit: number): Promise<ChosenVideo> {
    const video = await choose(record, limit);
    // A camera that stops at the limit may have run some pictures longer.
    if (Math.floor(video.duration) > limit && texts) {
      const minutes = String(Math.round(limit / 6) / 10);
      const message = texts.exceedingMaxDurationAlertMessage.replace('{0}', minutes);
      alert(texts.exceedingMaxDurationAlertTitle, message, [
        { text: texts.exceedingMaxDurationAlertBtnText },
      ]);
      discard(video.path, video.still);
      throw new PickFailure('cancelled');
    }
    NativeTransfer.forget();
    chosen = video;
    known.set(video.still, video);
    return { name: video.name, thumbnail: video.still, size: video.size, duration: video.duration };
  },

  /** Goes back to an earlier one: a browser's way forward leads to its editor again. */
  resume(thumbnail: string) {
    chosen = known.get(thumbnail);
  },

  async transcodeAndUploadToAzure(
    sasUrl: string,
    thumbSasUrl: string,
    quality: VideoQuality,
    onProgress: (percent: number) => void,
  ): Promise<TransferResult> {
    if (!chosen) throw new VideoTransferError('TRANSFER_FAILED', 'No video has been chosen.');
    const controller = new AbortController();
    running = controller;
    // A phone that falls asleep interrupts both, and a long video outlasts its patience.
    void deviceScreen.keepAwake(TAG);
    try {
      const targets = { sasUrl, thumbSasUrl, quality };
      return await transfer(chosen, targets, onProgress, controller.signal);
    } catch (error) {
      throw controller.signal.aborted
        ? new VideoTransferError('USER_CANCEL', 'The user has stopped the transfer.')
        : new VideoTransferError('TRANSFER_FAILED', String(error));
    } finally {
      void deviceScreen.letSleep(TAG);
    }
  },

  cancel() {
    running?.abort();
  },

  /**
   * Gives the room of the chosen video back; until then it can be sent again, also at another quality. In a
   * browser it takes none, and stays for whoever goes forward to the editor once more.
   */
  forget() {
    if (chosen) discard(chosen.path, chosen.still);
  },
};
