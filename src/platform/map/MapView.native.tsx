/*
 * Shows the markers on a Google map. The map starts at the given region and glides to a new one
 * when the numbers change, while each marker becomes a Pin that draws its picture and opens its
 * own callout.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import GoogleMap, { Marker, PROVIDER_GOOGLE, type MapMarker as MarkerHandle } from 'react-native-maps';
import type { MapMarker, MapViewProps } from './types';

interface PinProps {
  marker: MapMarker;
  /** A higher one lies above the others. */
  level: number;
  isOpen: boolean;
  onCalloutPress(): void;
}

function Pin({ marker: { latitude, longitude, title, picture }, level, isOpen, onCalloutPress }: PinProps) {
  const handle = useRef<MarkerHandle>(null);
  // The callout opens through a call on the marker's handle, not through a prop, so it takes an
  // effect that runs once the handle is there.
  useEffect(() => {
    if (isOpen) handle.current?.showCallout();
  }, [isOpen]);
  return (
    <Marker
      ref={handle}
      coordinate={{ latitude, longitude }}
      anchor={{ x: 0.5, y: 0.5 }}
      zIndex={level}
      title={title}
      onCalloutPress={onCalloutPress}
    >
      {picture}
    </Marker>
  );
}

export function MapView({ centre: { latitude, longitude }, span, markers, openId, onCalloutPress }: MapViewProps) {
  const map = useRef<GoogleMap>(null);
  // The deltas reach from edge to edge, so a span of 0.02 shows 0.01 degrees to each side of the
  // centre. The map takes this region just for its start; later moves go through the effect below.
  const region = { latitude, longitude, latitudeDelta: span, longitudeDelta: span };
  // Lists plain numbers, so a render with an equal centre in a new object doesn't pull the map
  // back from where the person has dragged it.
  useEffect(() => {
    map.current?.animateToRegion({ latitude, longitude, latitudeDelta: span, longitudeDelta: span });
  }, [latitude, longitude, span]);
  return (
    <GoogleMap
      ref={map}
      provider={PROVIDER_GOOGLE}
      initialRegion={region}
      loadingEnabled
      userInterfaceStyle="light"
      style={StyleSheet.absoluteFill}
    >
      {markers.map((marker, level) => (
        <Pin
          key={marker.id}
          marker={marker}
          level={level}
          isOpen={marker.id === openId}
          onCalloutPress={onCalloutPress}
        />
      ))}
    </GoogleMap>
  );
}
