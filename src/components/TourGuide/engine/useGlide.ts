import { useEffect, useRef, useState } from 'react';
import type { HighlightRect } from './types';

const easeOut = (progress: number) => 1 - (1 - progress) ** 3;

function between(from: HighlightRect, to: HighlightRect, progress: number): HighlightRect {
  const mix = (a: number, b: number) => a + (b - a) * progress;
  return {
    left: mix(from.left, to.left),
    top: mix(from.top, to.top),
    width: mix(from.width, to.width),
    height: mix(from.height, to.height),
  };
}

/** Follows a rectangle frame by frame; the first one stands there at once. */
export function useGlide(target: HighlightRect | undefined, duration: number) {
  const [shown, setShown] = useState(target);
  const latest = useRef(target);
  const { left, top, width, height } = target ?? {};

  useEffect(() => {
    if (left === undefined || top === undefined) return undefined;
    if (width === undefined || height === undefined) return undefined;
    const to = { left, top, width, height };
    const from = latest.current ?? to;
    const show = (rect: HighlightRect) => {
      latest.current = rect;
      setShown(rect);
    };
    let startedAt: number | undefined;
    let frame = requestAnimationFrame(function move(now) {
      startedAt ??= now;
      const progress = Math.min(1, (now - startedAt) / duration);
      show(progress < 1 ? between(from, to, easeOut(progress)) : to);
      if (progress < 1) frame = requestAnimationFrame(move);
    });
    return () => cancelAnimationFrame(frame);
  }, [left, top, width, height, duration]);

  return shown;
}
