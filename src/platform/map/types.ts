import type { ReactNode } from 'react';

export interface Place {
  /** In degrees. */
  latitude: number;
  longitude: number;
}

export interface MapMarker extends Place {
  id: string;
  /** What its callout says, and what a screen reader calls it. */
  title: string;
  /** Its middle stands on the place. */
  picture: ReactNode;
  /** Width and height of the picture. */
  size: number;
}

/** Fills its parent. */
export interface MapViewProps {
  /** In the middle at first; the map glides there when it changes. */
  centre: Place;
  /** How many degrees are seen each way. */
  span: number;
  /** A later one lies above the earlier ones. */
  markers: readonly MapMarker[];
  /** The marker whose callout opens by itself; a touch opens the others. */
  openId?: string;
  onCalloutPress(): void;
}
