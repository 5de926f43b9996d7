import { location } from '@/platform/location';
import { getDistanceFromLatLonInM } from './distance';

interface SitePosition {
  lat?: number;
  long?: number;
  /** In metres. */
  radius?: number;
}

/** Where the phone is now. Fails with the LocationError of the reading. */
export const getLatLong = () => location.getCurrentPosition();

/** Whether the phone is inside the site now. The edge counts as outside. Nobody is inside a site without a place. */
export async function verifyLocation({ lat = NaN, long = NaN, radius = 0 }: SitePosition) {
  const { latitude, longitude } = await getLatLong();
  const distance = getDistanceFromLatLonInM(latitude ?? NaN, longitude ?? NaN, lat, long);
  return { isAllowed: distance < radius, longitude, latitude, distance };
}
