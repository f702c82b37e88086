import type { ComponentType } from 'react';
import { Failure } from '@/components/LoadState/Failure';
import { Loading } from '@/components/LoadState/Loading';
import { lazyScreen } from './lazyScreen';
import type { FailedProps } from './ScreenBoundary';

interface PartLook {
  Placeholder?: ComponentType;
  Failed?: ComponentType<FailedProps>;
}

/** A part of a screen that weighs more than the rest of it, fetched when it is first drawn. */
export const lazyPart = <Props extends object = object>(
  load: () => Promise<ComponentType<Props>>,
  { Placeholder = Loading, Failed = Failure }: PartLook = {},
) => lazyScreen(load, Placeholder, Failed);
