import { use, useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { MapContext } from './MapContext';
import type { BrowserMarker, DeviceMarkerProps } from './types';

/** Above whatever else the map shows. */
const TOP = 1000;

export function DeviceMarker({
  coordinate,
  title,
  description,
  zIndex = 0,
  children,
}: DeviceMarkerProps) {
  const { latitude, longitude } = coordinate;
  const map = use(MapContext);
  const [element] = useState(() => document.createElement('div'));
  const marker = useRef<BrowserMarker>(undefined);
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    const added = map?.addMarker(element);
    marker.current = added;
    return () => added?.remove();
  }, [map, element]);
  useEffect(() => {
    marker.current?.place({ latitude, longitude }, isOpen ? TOP : zIndex);
  }, [map, latitude, longitude, zIndex, isOpen]);
  useEffect(() => {
    if (isOpen) marker.current?.reveal();
  }, [isOpen]);
  // A press opens one marker and closes the others.
  useEffect(() => map?.onPress((target) => setIsOpen(element.contains(target))), [map, element]);

  const drawing = children ?? <div className="mapPin" />;
  return createPortal(
    title === undefined ? (
      drawing
    ) : (
      <>
        <button aria-expanded={isOpen} aria-label={title}>
          {drawing}
        </button>
        {isOpen && (
          <div className="mapCallout" role="status">
            <strong>{title}</strong>
            {description}
          </div>
        )}
      </>
    ),
    element,
  );
}
