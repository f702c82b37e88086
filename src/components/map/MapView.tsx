import { useEffect, useEffectEvent, useImperativeHandle, useRef, useState, type Ref } from 'react';
import { isIos } from '@/core/appInfo';
import { i18nKeys, useTranslate } from '@/i18n';
import type {
  Coordinate,
  DeviceMapProps,
  MapHandle,
  MapRegion,
  RegionDetails,
} from '@/platform/map/types';
import { DeviceMap } from './DeviceMap';
import {
  getRegionOfCoordinates,
  isRegionRangeTooLarge,
  JapanRegion,
  MAP_PADDING,
  overRegion,
} from './regions';
import { useAutoFitElements } from './useAutoFitElements';

interface FitOptions {
  animated?: boolean;
  /** The user has asked for it, which ends a pause of the automatic fitting. */
  isUserOperation?: boolean;
}

export interface MapViewHandle {
  fitToCoordinates(coordinates: readonly Coordinate[], options?: FitOptions): void;
  disableAutoFit(): void;
  enableAutoFit(): void;
}

export interface MapViewProps extends Omit<DeviceMapProps, 'ref' | 'initialRegion'> {
  ref?: Ref<MapViewHandle>;
  /** What the map keeps in sight, such as moving buses. */
  elementsAutoFitted?: readonly Coordinate[];
  initialRegion?: MapRegion;
}

const FIT_DURATION = 1000;
const nothing: readonly Coordinate[] = [];

export function MapView({
  ref,
  elementsAutoFitted = nothing,
  onMapReady,
  onPanDrag,
  onRegionChange,
  onRegionChangeComplete,
  ...props
}: MapViewProps) {
  const translate = useTranslate();
  const map = useRef<MapHandle>(null);
  const reported = useRef<MapRegion>(undefined);
  const [firstRegion] = useState(() =>
    elementsAutoFitted.length > 0 ? getRegionOfCoordinates(elementsAutoFitted) : JapanRegion,
  );

  function fitToCoordinates(coordinates: readonly Coordinate[], { animated }: FitOptions = {}) {
    if (coordinates.length === 0) return;
    map.current?.showRegion(getRegionOfCoordinates(coordinates), animated ? FIT_DURATION : 0);
  }
  const { autoFit, disableAutoFit, enableAutoFit } = useAutoFitElements(fitToCoordinates);

  const keepInSight = useEffectEvent((elements: readonly Coordinate[]) => {
    const viewRegion = reported.current;
    if (
      !viewRegion ||
      elements.some((element) => overRegion(viewRegion, element)) ||
      isRegionRangeTooLarge({ fitRegion: getRegionOfCoordinates(elements), viewRegion })
    ) {
      autoFit(elements);
    }
  });
  useEffect(() => {
    if (elementsAutoFitted.length > 0) keepInSight(elementsAutoFitted);
  }, [elementsAutoFitted]);

  useImperativeHandle(ref, () => ({
    fitToCoordinates(coordinates, options) {
      if (options?.isUserOperation) enableAutoFit();
      fitToCoordinates(coordinates, options);
    },
    disableAutoFit,
    enableAutoFit,
  }));

  function report(region: MapRegion, details: RegionDetails) {
    reported.current = region;
    onRegionChange?.(region, details);
  }

  return (
    <DeviceMap
      accessibilityLabel={translate(i18nKeys.BUS_STATION_MAP_TAB_TEXT)}
      initialRegion={firstRegion}
      mapPadding={MAP_PADDING}
      {...props}
      ref={map}
      onMapReady={() => {
        autoFit(elementsAutoFitted);
        onMapReady?.();
      }}
      onPanDrag={() => {
        if (isIos) disableAutoFit();
        onPanDrag?.();
      }}
      onRegionChange={(region, details) => {
        if (details.isGesture) disableAutoFit();
        report(region, details);
      }}
      onRegionChangeComplete={(region, details) => {
        enableAutoFit();
        report(region, details);
        onRegionChangeComplete?.(region, details);
      }}
    />
  );
}
