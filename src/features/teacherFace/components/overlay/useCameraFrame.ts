import type { ViewStyle } from 'react-native';
import { isTablet } from '@/core/appInfo';
import { useIsLandscape } from '@/core/hooks';

/** Phones lie on their side only in a browser, where every point of height counts. */
const MIN_HEIGHT = isTablet ? 320 : 0;

/** The size of a camera in its overlay. */
export function useCameraFrame(): ViewStyle {
  const { isLandscape, shortSideLength } = useIsLandscape();
  return isLandscape
    ? { height: Math.max(shortSideLength / 2, MIN_HEIGHT), aspectRatio: 4 / 3, overflow: 'hidden' }
    : { width: '100%', aspectRatio: 0.9, overflow: 'hidden' };
}
