import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** In degrees. */
export interface Coordinate {
  latitude: number;
  longitude: number;
}

/** Reaches half of each span to every side of its centre. */
export interface MapRegion extends Coordinate {
  latitudeDelta: number;
  longitudeDelta: number;
}

export interface MapInsets {
  top: number;
  right: number;
  bottom: number;
  left: number;
}

export interface RegionDetails {
  /** The user moves the map. iOS does not tell: there `onPanDrag` does. */
  isGesture?: boolean;
}

type RegionListener = (region: MapRegion, details: RegionDetails) => void;

export interface MapHandle {
  /** Brings a region into sight, at once or over so many milliseconds. */
  showRegion(region: MapRegion, duration?: number): void;
}

export interface MapListeners {
  onMapReady?: () => void;
  onPanDrag?: () => void;
  onRegionChangeStart?: RegionListener;
  onRegionChange?: RegionListener;
  onRegionChangeComplete?: RegionListener;
}

export interface DeviceMapProps extends MapListeners {
  ref?: Ref<MapHandle>;
  accessibilityLabel?: string;
  /** Later changes of it do nothing. */
  initialRegion: MapRegion;
  /** Keeps what is to be seen away from the edges. */
  mapPadding?: MapInsets;
  showsUserLocation?: boolean;
  /** From 0 for the whole earth, each step twice as near. */
  minZoomLevel?: number;
  maxZoomLevel?: number;
  /** The buttons of Android that open a marker in another app. */
  toolbarEnabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Markers. */
  children?: ReactNode;
}

export interface DeviceMarkerProps {
  coordinate: Coordinate;
  /** Names the marker, and shows when it is pressed. */
  title?: string;
  description?: string;
  /** Markers with a higher one lie above the others. */
  zIndex?: number;
  /** Whether changes of its drawing show; phones pay for it with every frame. */
  tracksViewChanges?: boolean;
  /** Its drawing, which stands on the coordinate; a pin when absent. */
  children?: ReactNode;
}

/** What the browser's map offers to what stands on it. */
export interface BrowserMap extends MapHandle {
  limitZoom(min?: number, max?: number): void;
  /** Lets an element stand on a coordinate. */
  addMarker(element: HTMLElement): BrowserMarker;
  /** Tells each press and what it has met; returns the way to stop. */
  onPress(listener: (target: Node | null) => void): () => void;
  remove(): void;
}

export interface BrowserMarker {
  place(coordinate: Coordinate, zIndex: number): void;
  /** Makes room for its callout. */
  reveal(): void;
  remove(): void;
}

export interface MapControls {
  /** The map on show; its listeners take what a user or a phone would do. */
  props(): DeviceMapProps;
  /** Where the app has moved the map to. */
  moves(): { region: MapRegion; duration?: number }[];
  markers(): DeviceMarkerProps[];
}
