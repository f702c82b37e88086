import { type RefObject, useEffect, useEffectEvent } from 'react';

/** Tells each second how many pictures a video has shown in it, if anybody wants to know. */
export function useFrameRate(
  video: RefObject<HTMLVideoElement | null>,
  isOpen: boolean,
  onFps?: (fps: number) => void,
) {
  const tell = useEffectEvent((rate: number) => onFps?.(rate));
  const isCounted = isOpen && onFps !== undefined;
  useEffect(() => {
    if (!isCounted) return undefined;
    const read = () => ({
      frames: video.current?.getVideoPlaybackQuality().totalVideoFrames ?? 0,
      time: performance.now(),
    });
    let last = read();
    const timer = setInterval(() => {
      const now = read();
      tell(((now.frames - last.frames) * 1000) / (now.time - last.time));
      last = now;
    }, 1000);
    return () => clearInterval(timer);
  }, [isCounted, video]);
}
