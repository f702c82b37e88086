import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import type { FaceCameraViewProps } from './types';
import { useStandIn } from './useStandIn';

export function FaceCameraView(props: FaceCameraViewProps) {
  const reportReady = useEffectEvent(() => props.onReady?.(true));
  useStandIn(props);
  useEffect(() => reportReady(), []);
  return <View style={props.style} testID="faceCamera" />;
}
