import { isLocationRefusal, LocationError, type Position } from '@/platform/location';
import { getLatLong } from '@/services/geofence';
import { createObservable } from '@/platform/observable';
import { session } from '@/session';

export type Place = Pick<Position, 'latitude' | 'longitude'>;

/** In milliseconds. An older position no longer says where a marking is made. */
const longestAge = 2 * 60_000;

const places = new Map<string, { place: Place; readAt: number }>();

const isKnown = ({ latitude, longitude }: Place) => Number.isFinite(latitude) && Number.isFinite(longitude);

/** Notes where the phone was when it was looked for at a site. */
export function notePlace(siteId: string, { latitude, longitude }: Place, readAt = Date.now()): void {
  if (isKnown({ latitude, longitude })) places.set(siteId, { place: { latitude, longitude }, readAt });
}

/** Where the phone was at the site's last check or the last press, while that still says something. */
export function recentPlace(siteId: string): Place | undefined {
  const last = places.get(siteId);
  const age = Date.now() - (last?.readAt ?? NaN);
  return age >= 0 && age <= longestAge ? last?.place : undefined;
}

/** Whether a marking waits for the position of the phone. */
export const isLocating = createObservable(false);

type Found = Place | 'refused' | undefined;
let search: Promise<Found> | undefined;

/** Looks for the position, already while the person is still at the camera. */
export function locate(siteId: string): Promise<Found> {
  search ??= getLatLong()
    .then(
      (position) => (isKnown(position) ? position : undefined),
      (error) => (error instanceof LocationError && isLocationRefusal(error.reason) ? 'refused' : undefined),
    )
    .finally(() => (search = undefined));
  return search.then((place) => {
    if (place && place !== 'refused') notePlace(siteId, place);
    return place;
  });
}

/**
 * Where a marking was made; undefined when the phone doesn't find out before the session ends, "refused" when the person
 * keeps it to themselves.
 */
export async function findPlace(siteId: string): Promise<Found> {
  const known = recentPlace(siteId);
  if (known) return known;
  isLocating.set(true);
  let stopHearing!: () => void;
  const end = new Promise<undefined>((resolve) => (stopHearing = session.listen({ onEnded: () => resolve(undefined) })));
  return Promise.race([locate(siteId), end]).finally(() => {
    stopHearing();
    isLocating.set(false);
  });
}
