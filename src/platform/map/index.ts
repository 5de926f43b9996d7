export { MapView } from './MapView';
export type { MapMarker, MapViewProps, Place } from './types';
