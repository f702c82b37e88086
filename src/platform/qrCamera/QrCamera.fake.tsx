import { useEffect } from 'react';
import { View } from 'react-native';
import { standIn } from './standIn';
import type { QrCameraProps } from './types';

export function QrCamera(props: QrCameraProps) {
  useEffect(() => {
    standIn.shown = props;
    return () => {
      standIn.shown = undefined;
    };
  }, [props]);
  return <View style={props.style} />;
}
