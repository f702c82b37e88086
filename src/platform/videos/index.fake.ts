import { PickFailure } from '../pickFailure';
import { takeAnswer } from './standIn';
import type { Videos } from './types';

export const videos: Videos = {
  async choose() {
    const [video] = takeAnswer() ?? [];
    if (!video) throw new PickFailure('cancelled');
    return video;
  },
  async transcode(path, { quality, onProgress }) {
    onProgress?.(1);
    return path.replace(/(\.\w+)$/, `-${quality}$1`);
  },
  discard: async () => undefined,
};
