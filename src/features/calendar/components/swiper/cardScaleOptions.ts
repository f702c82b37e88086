import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';

export interface CardScaleOptions {
  width: number;
  /** Where the list opens. */
  start: number;
  onScroll: (event: NativeSyntheticEvent<NativeScrollEvent>) => void;
}
