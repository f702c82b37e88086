import { useImperativeHandle, useRef } from 'react';
import SystemMap, { PROVIDER_GOOGLE } from 'react-native-maps';
import type { DeviceMapProps } from './types';

export function DeviceMap({ ref, onMapReady, onPanDrag, ...props }: DeviceMapProps) {
  const map = useRef<SystemMap>(null);
  useImperativeHandle(ref, () => ({
    showRegion: (region, duration = 0) => map.current?.animateToRegion(region, duration),
  }));
  return (
    <SystemMap
      {...props}
      ref={map}
      loadingEnabled
      onMapReady={() => onMapReady?.()}
      onPanDrag={onPanDrag && (() => onPanDrag())}
      provider={PROVIDER_GOOGLE}
      showsMyLocationButton={false}
      userInterfaceStyle="light"
      zoomControlEnabled={false}
    />
  );
}
