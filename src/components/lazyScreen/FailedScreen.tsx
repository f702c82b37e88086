import { Failure } from '@/components/LoadState';
import type { FailedProps } from './ScreenBoundary';
import { ScreenFrame } from './ScreenFrame';

/** Takes the place of a screen that did not load or broke. */
export const FailedScreen = ({ onRetry }: FailedProps) => (
  <ScreenFrame>
    <Failure error={undefined} onRetry={onRetry} />
  </ScreenFrame>
);
