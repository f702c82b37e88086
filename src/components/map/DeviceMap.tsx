import { ScreenBoundary } from '@/components/lazyScreen';
import { Failure } from '@/components/LoadState';
import { DeviceMap as PlatformMap } from '@/platform/map';
import type { DeviceMapProps } from '@/platform/map/types';

/** The map of the device. Where it does not come, what stands around it stays. */
export const DeviceMap = (props: DeviceMapProps) => (
  <ScreenBoundary Failed={Failure}>
    <PlatformMap {...props} />
  </ScreenBoundary>
);
