/*
 * Puts one marker with its callout on a Leaflet map. Leaflet gets two empty elements to place, and
 * React fills them through portals, so a new picture is drawn without the marker being built
 * again.
 */
import * as Leaflet from 'leaflet';
import { useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import type { MapMarker } from './types';

interface LeafletPinProps {
  map: Leaflet.Map;
  marker: MapMarker;
  /** A higher one lies above the others. */
  level: number;
  isOpen: boolean;
  onCalloutPress(): void;
}

/** Leaflet places the marker and its callout; what is in them is React's. */
export function LeafletPin({ map, marker, level, isOpen, onCalloutPress }: LeafletPinProps) {
  const { latitude, longitude, title, picture, size } = marker;
  // The initialiser runs once, so Leaflet and the portals keep sharing the same elements through
  // all renders.
  const [icon] = useState(() => document.createElement('div'));
  const [callout] = useState(() => document.createElement('div'));
  const pin = useRef<Leaflet.Marker>(undefined);

  useEffect(() => {
    const created = Leaflet.marker([latitude, longitude], {
      icon: Leaflet.divIcon({ html: icon, className: '', iconSize: [size, size] }),
      title,
      zIndexOffset: level * 1000, // more than a marker farther south gets
    });
    // The offset counts from the picture's middle: for a size of 40 it is 2 - 20 = -18, which
    // lifts the callout to just under the upper edge.
    created.bindPopup(callout, { closeButton: false, autoPan: false, offset: [0, 2 - size / 2] }).addTo(map);
    pin.current = created;
    return () => void created.remove();
  }, [map, icon, callout, latitude, longitude, size, title, level]);

  // Stands after the effect that creates the marker, because effects run in order and the first
  // pass needs pin.current to be set.
  useEffect(() => {
    if (isOpen) pin.current?.openPopup();
  }, [isOpen]);

  return (
    <>
      {createPortal(picture, icon)}
      {createPortal(
        <button type="button" className="map-callout" onClick={onCalloutPress}>
          {title}
        </button>,
        callout,
      )}
    </>
  );
}
