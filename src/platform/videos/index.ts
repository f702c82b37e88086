import { type NativeModule, requireNativeModule } from 'expo';
import { deleteAsync } from 'expo-file-system/legacy';
import { launchCameraAsync, launchImageLibraryAsync } from 'expo-image-picker';
import { guid } from '@/common/guid';
import { fileSize } from '../fileSize';
import { permissions } from '../permissions';
import { untilPickerHasGone } from '../pickerWindow';
import { PickFailure } from '../pickFailure';
import type { Videos } from './types';

interface Progress {
  id: string;
  /** From 0 to 1. */
  share: number;
}

declare class VideoTranscoder extends NativeModule<{ progress: (progress: Progress) => void }> {
  /** Writes a picture of the video as PNG. */
  getStill(path: string): Promise<string>;
  transcode(id: string, path: string, quality: number): Promise<string>;
  /** Lets the transcoding of that id reject. */
  cancel(id: string): Promise<void>;
}

const getTranscoder = () => requireNativeModule<VideoTranscoder>('VideoTranscoder');

export const videos: Videos = {
  async choose({ isCamera, limit }) {
    const status = await permissions.request('camera');
    if (status === 'denied' || status === 'blocked') throw new PickFailure('refused');
    if (status === 'unavailable') throw new PickFailure('cancelled');
    const { assets } = await (isCamera
      ? launchCameraAsync({ mediaTypes: ['videos'], videoMaxDuration: limit })
      : launchImageLibraryAsync({ mediaTypes: ['videos'] }));
    const [asset] = assets ?? [];
    if (!asset) throw new PickFailure('cancelled');
    await untilPickerHasGone();

    const { uri: path, fileName, duration } = asset;
    const still = await getTranscoder()
      .getStill(path)
      .catch(() => {
        throw new PickFailure('noImageData');
      });
    return {
      path,
      // Whatever it was, it will be stored as MP4.
      name: `${fileName?.replace(/\.\w+$/, '') || 'video'}.mp4`,
      still,
      size: fileSize(path),
      duration: (duration ?? 0) / 1000,
    };
  },

  async transcode(path, { quality, signal, onProgress }) {
    signal?.throwIfAborted();
    const id = guid();
    const transcoder = getTranscoder();
    const watching = transcoder.addListener('progress', (progress) => {
      if (progress.id === id) onProgress?.(progress.share);
    });
    const cancel = () => void transcoder.cancel(id);
    signal?.addEventListener('abort', cancel);
    try {
      return await transcoder.transcode(id, path, quality);
    } finally {
      watching.remove();
      signal?.removeEventListener('abort', cancel);
    }
  },

  discard: (copy) => deleteAsync(copy, { idempotent: true }),
};
