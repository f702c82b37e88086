import { Failure } from '@/components/LoadState/Failure';
import type { FailedProps } from './ScreenBoundary';
import { ScreenFrame } from './ScreenFrame';

/** Takes the place of a screen that did not load or broke. */
export const FailedScreen = (props: FailedProps) => (
  <ScreenFrame>
    <Failure {...props} />
  </ScreenFrame>
);
