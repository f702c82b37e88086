import type { ReactElement } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export interface VideoProps {
  url: string;
  /** The picture shown before the first one of the video. */
  thumb?: string;
  /** Drawn while the video is on its way. */
  loading: ReactElement;
  renderFailure: (retry: () => void) => ReactElement;
  style?: StyleProp<ViewStyle>;
}

export interface VideoControls {
  /** The video on show, if there is one. */
  props(): VideoProps | undefined;
}
