import { useEffect } from 'react';
import { View } from 'react-native';
import { offerControls } from '../controls';
import type { VideoProps } from './types';

let shown: VideoProps | undefined;

/** A video that never plays. */
export function Video(props: VideoProps) {
  useEffect(() => {
    shown = props;
    return () => {
      shown = undefined;
    };
  }, [props]);
  return <View style={props.style} />;
}

offerControls('video', { props: () => shown });
