/*
 * Draws the map in a browser. The first effect builds one Leaflet map in the holder and puts it
 * into state; that state then lets the second effect set the view and the pins be rendered, so
 * neither works on a map that isn't there yet.
 */
import * as Leaflet from 'leaflet';
import { useEffect, useRef, useState } from 'react';
import { config } from '../config';
import { LeafletPin } from './LeafletPin.web';
import { addLeafletStyles } from './leafletStyles.web';
import type { MapViewProps, Place } from './types';

/**
 * Half the span goes to each side: latitude 50 with a span of 0.02 reaches from 49.99 to 50.01.
 */
const boundsAround = ({ latitude, longitude }: Place, span: number) =>
  Leaflet.latLngBounds(
    [latitude - span / 2, longitude - span / 2],
    [latitude + span / 2, longitude + span / 2],
  );

export default function LeafletMap({ centre: { latitude, longitude }, span, markers, openId, onCalloutPress }: MapViewProps) {
  const holder = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<Leaflet.Map>();

  useEffect(() => {
    if (!holder.current) return;
    addLeafletStyles();
    const created = Leaflet.map(holder.current, { zoomControl: false, attributionControl: false });
    Leaflet.tileLayer(config.MAP_TILES_URL).addTo(created);
    // Leaflet remembers the size of its container, so it has to be told when the holder changes,
    // or it would go on laying out tiles for the old size.
    const resizing = new ResizeObserver(() => created.invalidateSize({ pan: false }));
    resizing.observe(holder.current);
    setMap(created);
    return () => {
      resizing.disconnect();
      created.remove();
    };
  }, []);

  // Depends on the numbers, not on the centre object: a new object with the same values leaves the
  // map where the person has moved it.
  useEffect(() => {
    map?.fitBounds(boundsAround({ latitude, longitude }, span));
  }, [map, latitude, longitude, span]);

  return (
    <div ref={holder} style={{ position: 'absolute', inset: 0, zIndex: 0 }}>
      {map &&
        markers.map((marker, level) => (
          <LeafletPin
            key={marker.id}
            map={map}
            marker={marker}
            level={level}
            isOpen={marker.id === openId}
            onCalloutPress={onCalloutPress}
          />
        ))}
    </div>
  );
}
