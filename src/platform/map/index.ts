export { MapView } from './MapView';
export type { MapMarker, Place } from './types';
