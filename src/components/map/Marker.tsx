import { useEffect, useState, type ReactNode } from 'react';
import { DeviceMarker } from '@/platform/map';
import type { Coordinate, DeviceMarkerProps } from '@/platform/map/types';

export interface MarkerProps {
  /** Nothing is drawn without one. */
  coordinate?: Coordinate;
  name?: string;
  description?: string;
  zIndex?: number;
  /** Its drawing. */
  children?: ReactNode;
}

/** Long enough for the pictures of a drawing to arrive. */
const DRAWING_TIME = 5000;
/** Leaves room below for what the map itself draws. */
const BASE_Z_INDEX = 2;

/** Phones draw a marker that may change anew with every frame, so it may only at first. */
function PlacedMarker(props: DeviceMarkerProps) {
  const [isDrawing, setIsDrawing] = useState(true);
  useEffect(() => {
    const timer = setTimeout(() => setIsDrawing(false), DRAWING_TIME);
    return () => clearTimeout(timer);
  }, []);
  return <DeviceMarker {...props} tracksViewChanges={isDrawing} />;
}

export const Marker = ({ coordinate, name, zIndex, ...props }: MarkerProps) =>
  coordinate && (
    <PlacedMarker
      {...props}
      coordinate={coordinate}
      title={name}
      zIndex={zIndex === undefined ? undefined : zIndex + BASE_Z_INDEX}
    />
  );
