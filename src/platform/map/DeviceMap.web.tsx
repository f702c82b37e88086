import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { look } from './look';
import { MapContext } from './MapContext';
import type { BrowserMap, DeviceMapProps } from './types';
import { UserLocation } from './UserLocation';

const noPadding = { top: 0, right: 0, bottom: 0, left: 0 };

export function DeviceMap({
  ref,
  accessibilityLabel,
  initialRegion,
  mapPadding = noPadding,
  showsUserLocation = false,
  minZoomLevel,
  maxZoomLevel,
  style,
  children,
  ...listeners
}: DeviceMapProps) {
  const frame = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<BrowserMap>();

  const latest = useRef(listeners);
  useEffect(() => {
    latest.current = listeners;
  });

  const open = useEffectEvent(async (isOpen: () => boolean) => {
    const { createMap } = await import('./leafletMap');
    if (!isOpen() || !frame.current) return undefined;
    return createMap(frame.current, initialRegion, mapPadding, () => latest.current);
  });
  useEffect(() => {
    let isOpen = true;
    let created: BrowserMap | undefined;
    open(() => isOpen).then(
      (opened) => {
        created = opened;
        setMap(opened);
      },
      (error: unknown) =>
        setMap(() => {
          throw error;
        }),
    );
    return () => {
      isOpen = false;
      created?.remove();
    };
  }, []);

  useImperativeHandle(ref, () => ({
    showRegion: (region, duration) => map?.showRegion(region, duration),
  }));
  useEffect(() => map?.limitZoom(minZoomLevel, maxZoomLevel), [map, minZoomLevel, maxZoomLevel]);
  useEffect(() => {
    if (map) latest.current.onMapReady?.();
  }, [map]);

  return (
    <View style={style}>
      <style href="map" precedence="default">
        {look}
      </style>
      <div ref={frame} aria-label={accessibilityLabel} role="region" />
      {map && (
        <MapContext value={map}>
          {children}
          {showsUserLocation && <UserLocation />}
        </MapContext>
      )}
    </View>
  );
}
