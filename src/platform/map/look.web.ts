/** Where the map's layers stand, and the ground that shows where there are no tiles. */
export const look = `
.leaflet-container { position: absolute; inset: 0; overflow: hidden; background: #f4f1ea;
  font: 11px/1.4 system-ui, sans-serif; -webkit-tap-highlight-color: transparent; z-index: 0; }
.leaflet-container.leaflet-touch-drag.leaflet-touch-zoom { touch-action: none; }
.leaflet-pane, .leaflet-tile, .leaflet-tile-container, .leaflet-layer, .leaflet-marker-icon,
.leaflet-zoom-box { position: absolute; left: 0; top: 0; }
.leaflet-tile { visibility: hidden; user-select: none; -webkit-user-drag: none; pointer-events: none;
  max-width: none; max-height: none; }
.leaflet-tile-loaded { visibility: inherit; }
.leaflet-tile-pane { z-index: 200; }
.leaflet-marker-pane { z-index: 600; }
.leaflet-zoom-box { z-index: 800; box-sizing: border-box; border: 2px dotted #61aaee; }
.leaflet-zoom-animated { transform-origin: 0 0; }
.leaflet-zoom-anim .leaflet-zoom-animated { transition: transform .25s cubic-bezier(0, 0, .25, 1); }
.leaflet-zoom-anim .leaflet-tile, .leaflet-pan-anim .leaflet-tile { transition: none; }
.leaflet-grab { cursor: grab; }
.leaflet-dragging .leaflet-grab, .leaflet-dragging .mapMarker { cursor: grabbing; }
.leaflet-bottom { position: absolute; bottom: 0; z-index: 1000; pointer-events: none; }
.leaflet-left { left: 0; }
.leaflet-right { right: 0; }
.leaflet-control { pointer-events: auto; }
.leaflet-control-attribution { padding: 1px 6px; background: rgb(255 255 255 / .8); color: #555; }
.leaflet-control-scale { margin: 0 0 8px 10px; }
.leaflet-control-scale-line { box-sizing: border-box; padding: 0 4px; border: 1px solid #8a8473;
  border-top: 0; color: #5d584b; white-space: nowrap; text-shadow: 0 0 2px #fff, 0 0 2px #fff; }
.mapGround { background: linear-gradient(#e6e1d4 1px, transparent 1px) 0 0 / 64px 64px,
  linear-gradient(90deg, #e6e1d4 1px, transparent 1px) 0 0 / 64px 64px; }
.mapMarker { width: 0; height: 0; }
.mapMarker > * { position: absolute; bottom: 0; left: 0; transform: translateX(-50%);
  width: max-content; }
.mapMarker button { display: block; margin: 0; padding: 0; border: 0; background: none; font: inherit;
  color: inherit; cursor: pointer; }
.mapPin { width: 22px; height: 22px; margin-bottom: 5px; box-sizing: border-box;
  border: 6px solid #e5484d; border-radius: 50% 50% 50% 0; background: #fff; rotate: -45deg; }
.mapUser { width: 14px; height: 14px; margin-bottom: -10px; border: 3px solid #fff; border-radius: 50%;
  background: #2f80ed; box-shadow: 0 0 0 1px rgb(0 0 0 / .15), 0 1px 4px rgb(0 0 0 / .3); }
.mapCallout { position: absolute; left: 50%; bottom: calc(100% + 6px); transform: translateX(-50%);
  width: max-content; max-width: 220px; padding: 8px 12px; border-radius: 8px; background: #fff;
  box-shadow: 0 2px 10px rgb(0 0 0 / .2); color: #333; font-size: 13px; text-align: center; }
.mapCallout strong { display: block; font-size: 14px; }
`;
