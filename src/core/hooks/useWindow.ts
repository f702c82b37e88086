import { useMemo } from 'react';
import { useWindowDimensions } from 'react-native';

/** The window's size with its class; a new record only when the size changes. */
export function useOrientationChange() {
  const { width, height } = useWindowDimensions();
  return useMemo(
    () => ({
      width,
      height,
      isSmallDevice: width < 321,
      isNormalDevice: width >= 321 && width < 768,
      isLargeDevice: width >= 768 && width < 1366,
      isSuperLargeDevice: width >= 1366,
    }),
    [width, height],
  );
}

export function useIsLandscape() {
  const { width, height } = useWindowDimensions();
  return useMemo(
    () => ({ isLandscape: width > height, shortSideLength: Math.min(width, height) }),
    [width, height],
  );
}
