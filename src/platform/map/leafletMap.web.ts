import {
  control,
  DivIcon,
  type FitBoundsOptions,
  GridLayer,
  LatLngBounds,
  Map as LeafletMap,
  Marker,
  TileLayer,
} from 'leaflet';
import type { BrowserMap, MapInsets, MapListeners, MapRegion } from './types';

/** With "{z}", "{x}" and "{y}" where the zoom and the place of a picture go. */
const TILES_URL = process.env.EXPO_PUBLIC_MAP_TILES_URL;
/** Whose map it is, as its owner wants to be named. */
const TILES_CREDIT = process.env.EXPO_PUBLIC_MAP_TILES_CREDIT;

/** Nearer than this there are no pictures. */
const NEAREST = 19;

/** Within a layer, markers in the south lie above the others, by their distance in pixels. */
const LAYER = 100_000;

const calloutRoom: FitBoundsOptions = {
  paddingTopLeft: [120, 130],
  paddingBottomRight: [120, 20],
};

const Ground = GridLayer.extend({
  createTile() {
    const tile = document.createElement('div');
    tile.className = 'mapGround';
    return tile;
  },
}) as typeof GridLayer;

const toBounds = ({ latitude, longitude, latitudeDelta, longitudeDelta }: MapRegion) =>
  new LatLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );

export function createMap(
  frame: HTMLElement,
  initialRegion: MapRegion,
  { top, right, bottom, left }: MapInsets,
  listeners: () => MapListeners,
): BrowserMap {
  const map = new LeafletMap(frame, {
    attributionControl: false,
    zoomControl: false,
    maxZoom: NEAREST,
    // It would tell of a turned window later, maybe when the map has closed. The frame is observed below.
    trackResize: false,
  });
  /** What a frame without room for it could not show yet. */
  let waiting: MapRegion | undefined;
  let isGesture = false;
  let isDragged = false;

  function getRegion(): MapRegion {
    const { x, y } = map.getSize();
    const start = map.containerPointToLatLng([left, y - bottom]);
    const end = map.containerPointToLatLng([x - right, top]);
    return {
      latitude: (start.lat + end.lat) / 2,
      longitude: (start.lng + end.lng) / 2,
      latitudeDelta: end.lat - start.lat,
      longitudeDelta: end.lng - start.lng,
    };
  }

  function showRegion(region: MapRegion, duration = 0) {
    const { x, y } = map.getSize();
    waiting = x > left + right && y > top + bottom ? undefined : region;
    if (waiting) return;
    const room: FitBoundsOptions = {
      paddingTopLeft: [left, top],
      paddingBottomRight: [right, bottom],
    };
    isGesture = false;
    if (duration > 0) map.flyToBounds(toBounds(region), { ...room, duration: duration / 1000 });
    else map.fitBounds(toBounds(region), { ...room, animate: false });
  }

  const resizes = new ResizeObserver(() => {
    isGesture = false;
    map.invalidateSize({ animate: false });
    if (waiting) showRegion(waiting);
  });
  const touches = new AbortController();
  for (const name of ['pointerdown', 'wheel', 'keydown']) {
    const note = () => {
      isGesture = true;
      isDragged = false;
    };
    frame.addEventListener(name, note, { capture: true, passive: true, signal: touches.signal });
  }

  new Ground().addTo(map);
  if (TILES_URL) new TileLayer(TILES_URL).addTo(map);
  if (TILES_CREDIT) control.attribution({ prefix: false }).addAttribution(TILES_CREDIT).addTo(map);
  control.scale({ imperial: false }).addTo(map);
  showRegion(initialRegion);
  resizes.observe(frame);
  map.on('dragstart', () => {
    isDragged = true;
  });
  map.on('drag', () => listeners().onPanDrag?.());
  map.on('movestart', () => listeners().onRegionChangeStart?.(getRegion(), { isGesture }));
  map.on('move', () => listeners().onRegionChange?.(getRegion(), { isGesture }));
  map.on('moveend', () => listeners().onRegionChangeComplete?.(getRegion(), { isGesture }));

  return {
    showRegion,
    limitZoom(min = 0, max = NEAREST) {
      map.options.minZoom = min;
      map.options.maxZoom = max;
      // An animation, as the map's own setters begin, would fail in a map that closes meanwhile.
      map.setZoom(map.getZoom(), { animate: false });
    },
    addMarker(element) {
      const icon = new DivIcon({ html: element, className: 'mapMarker', iconSize: undefined });
      const marker = new Marker([0, 0], { icon, interactive: false, keyboard: false }).addTo(map);
      return {
        place({ latitude, longitude }, zIndex) {
          marker.setLatLng([latitude, longitude]);
          marker.setZIndexOffset(zIndex * LAYER);
        },
        reveal: () => void map.panInside(marker.getLatLng(), calloutRoom),
        remove: () => void marker.remove(),
      };
    },
    onPress(listener) {
      const tell = ({ detail, target }: MouseEvent) => {
        // The browser takes the end of a drag for a press; one by keyboard has no detail.
        if (detail > 0 && isDragged) return;
        listener(target instanceof Node ? target : null);
      };
      frame.addEventListener('click', tell);
      return () => frame.removeEventListener('click', tell);
    },
    remove() {
      resizes.disconnect();
      touches.abort();
      map.remove();
    },
  };
}
