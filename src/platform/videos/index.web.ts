import { pickFiles, toAddress } from '../browser/pickFiles';
import { PickFailure } from '../pickFailure';
import { takeAnswer } from './standIn';
import type { DeviceVideo, Videos } from './types';

const accept = ['video/mp4', 'video/quicktime'];
/** Seconds; the very first picture of many videos is black. */
const STILL_AT = 0.1;

const next = (player: HTMLVideoElement, event: 'loadedmetadata' | 'seeked') =>
  new Promise<void>((resolve, reject) => {
    player.addEventListener(event, () => resolve(), { once: true });
    player.addEventListener('error', () => reject(new PickFailure('noImageData')), { once: true });
  });

async function drawStill(player: HTMLVideoElement): Promise<string> {
  const canvas = document.createElement('canvas');
  Object.assign(canvas, { width: player.videoWidth, height: player.videoHeight });
  canvas.getContext('2d')?.drawImage(player, 0, 0);
  const still = await new Promise<Blob | null>((resolve) => {
    canvas.toBlob(resolve, 'image/png');
  });
  // A sound without a picture has no size.
  if (!still) throw new PickFailure('noImageData');
  return toAddress(still, 'still.png');
}

async function toVideo(file: File): Promise<DeviceVideo> {
  if (!accept.includes(file.type)) throw new PickFailure('noImageData');
  const path = toAddress(file, file.name);
  const player = document.createElement('video');
  Object.assign(player, { muted: true, playsInline: true, preload: 'auto', src: path });
  await next(player, 'loadedmetadata');
  const { duration } = player;
  const seeked = next(player, 'seeked');
  player.currentTime = Math.min(STILL_AT, duration / 2);
  await seeked;
  const still = await drawStill(player);
  // Some browsers keep a video in memory for as long as it has its player.
  player.removeAttribute('src');
  return { path, name: file.name, still, size: file.size, duration };
}

export const videos: Videos = {
  async choose({ isCamera }) {
    const [answer] = takeAnswer() ?? [];
    if (answer) return answer;
    const [file] = await pickFiles({ accept, isCamera });
    if (!file) throw new PickFailure('cancelled');
    return toVideo(file);
  },
  /** A browser would take longer than the video lasts. */
  transcode: async (path) => path,
  discard: async () => undefined,
};
