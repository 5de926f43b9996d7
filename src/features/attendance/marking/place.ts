import type { Position } from '@/platform/location';
import { getLatLong } from '@/services/geofence';
import { createObservable } from '@/session/observable';

export type Place = Pick<Position, 'latitude' | 'longitude'>;

/** By then a position no longer says where a marking is made. */
const longestAge = 2 * 60_000;

const places = new Map<string, { place: Place; readAt: number }>();

const isKnown = ({ latitude, longitude }: Place) => Number.isFinite(latitude) && Number.isFinite(longitude);

/** Notes where the phone was when it was looked for at a site. */
export function notePlace(siteId: string, { latitude, longitude }: Place, readAt = Date.now()): void {
  if (isKnown({ latitude, longitude })) places.set(siteId, { place: { latitude, longitude }, readAt });
}

/** Looks for the position while the person is still at the camera. */
export const beginLocating = (siteId: string): void =>
  void getLatLong().then(
    (position) => notePlace(siteId, position),
    () => undefined, // the marking looks again
  );

/** Where the phone was at the site's last check or the last press, while that still says something. */
export function recentPlace(siteId: string): Place | undefined {
  const last = places.get(siteId);
  const age = Date.now() - (last?.readAt ?? NaN);
  return age >= 0 && age <= longestAge ? last?.place : undefined;
}

/** Whether a marking waits for the position of the phone. */
export const isLocating = createObservable(false);

/** Where the phone is now; undefined when it doesn't find out. */
export async function currentPlace(): Promise<Place | undefined> {
  isLocating.set(true);
  const position = await getLatLong().catch(() => undefined);
  isLocating.set(false);
  return position && isKnown(position) ? position : undefined;
}
