import { useEffect } from 'react';
import { View } from 'react-native';
import type { DeviceMarkerProps } from './types';

export const markers = new Set<DeviceMarkerProps>();

export function DeviceMarker(props: DeviceMarkerProps) {
  useEffect(() => {
    markers.add(props);
    return () => {
      markers.delete(props);
    };
  }, [props]);
  return <View accessibilityLabel={props.title}>{props.children}</View>;
}
