import { useEffect, useEffectEvent, useState } from 'react';
import { appControl } from '@/platform/app';
import { verifyLocation } from '@/services/geofence';
import { notePlace } from '../marking/place';
import { troubleOf, type Trouble } from '../shared/troubles';
import type { DashboardSite } from './choice/sites';

interface PlaceCheck {
  site?: DashboardSite;
  /** The page tells the person to go to the site, so each return to the app checks whether they have arrived. */
  isAway: boolean;
  onReached(siteId: string): void;
}

/** Looks again whether the phone is at the site. */
export function usePlaceCheck({ site, isAway, onReached }: PlaceCheck) {
  const [isRefreshingLocation, setIsRefreshingLocation] = useState(false);
  const [trouble, setTrouble] = useState<Trouble>();
  if (!isAway && trouble) setTrouble(undefined);

  async function refreshLocation() {
    if (!site || isRefreshingLocation) return;
    setIsRefreshingLocation(true);
    setTrouble(undefined);
    try {
      const { isAllowed, ...position } = await verifyLocation({ lat: site.latitude, long: site.longitude, radius: site.radius });
      notePlace(site.siteId, position);
      if (isAllowed) onReached(site.siteId);
    } catch (error) {
      setTrouble(troubleOf(error));
    }
    setIsRefreshingLocation(false);
  }

  const onReturn = useEffectEvent(() => {
    if (isAway) void refreshLocation();
  });
  useEffect(() => appControl.onStateChange((state) => state === 'active' && onReturn()), []);

  return { isRefreshingLocation, trouble, refreshLocation };
}
