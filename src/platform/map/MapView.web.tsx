import { useEffect, useState, type ComponentType } from 'react';
import { warn } from '../warn';
import type { MapViewProps } from './types';

let LeafletMap: ComponentType<MapViewProps> | undefined;

/** Shows nothing until the map's code has come, and without a network nothing at all. */
export function MapView(props: MapViewProps) {
  const [, setIsLoaded] = useState(LeafletMap !== undefined);
  useEffect(() => {
    if (LeafletMap) return;
    import('./LeafletMap.web').then(
      (loaded) => {
        LeafletMap = loaded.default;
        setIsLoaded(true);
      },
      (error) => warn('The map could not be loaded', error),
    );
  }, []);
  return LeafletMap ? <LeafletMap {...props} /> : null;
}
