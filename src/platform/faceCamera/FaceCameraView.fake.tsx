import { useEffect, useEffectEvent } from 'react';
import { View } from 'react-native';
import { standIn } from './standIn';
import type { FaceCameraViewProps } from './types';
import { useStandIn } from './useStandIn';

standIn.portrait = new Uint8Array([137, 80, 78, 71]);

export function FaceCameraView(props: FaceCameraViewProps) {
  const reportReady = useEffectEvent(() => props.onReady?.(true));
  useStandIn(props);
  useEffect(() => reportReady(), []);
  return <View style={props.style} testID="faceCamera" />;
}
