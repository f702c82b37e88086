import { isTablet } from '@/core/appInfo';
import { useIsLandscape } from '@/core/hooks';

/** Phones lie on their side only in a browser, where every point of height counts. */
const MIN_HEIGHT = isTablet ? 320 : 0;

/** The size of a camera in its overlay. */
export function useCameraFrame() {
  const { isLandscape, shortSideLength } = useIsLandscape();
  if (!isLandscape) return { width: '100%', aspectRatio: 0.9, overflow: 'hidden' } as const;
  const height = Math.max(shortSideLength / 2, MIN_HEIGHT);
  return { width: (height * 4) / 3, height, overflow: 'hidden' } as const;
}
