import { useOrientationChange } from '@/core/hooks';

/** Whether two columns stand side by side, as on a tablet: from 768 points. */
export function useIsWide(): boolean {
  const { isLargeDevice, isSuperLargeDevice } = useOrientationChange();
  return isLargeDevice || isSuperLargeDevice;
}
