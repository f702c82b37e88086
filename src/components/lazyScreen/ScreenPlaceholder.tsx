import { Loading } from '@/components/LoadState/Loading';
import { ScreenFrame } from './ScreenFrame';

/** Nothing jumps when the real screen arrives, and on a slow line nobody has to wait for it. */
export const ScreenPlaceholder = () => (
  <ScreenFrame title="">
    <Loading />
  </ScreenFrame>
);
