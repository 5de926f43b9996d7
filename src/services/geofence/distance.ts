/**
 * Gives the great-circle distance between two points by the haversine formula. A NaN coordinate
 * makes the result NaN, which no `<` comparison accepts, and `verifyLocation` relies on that.
 */
const earthRadius = 6_371_000;
const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** In metres, on a sphere. */
export function getDistanceFromLatLonInM(latitude1: number, longitude1: number, latitude2: number, longitude2: number) {
  const halfLatitude = toRadians(latitude2 - latitude1) / 2;
  const halfLongitude = toRadians(longitude2 - longitude1) / 2;
  const a =
    Math.sin(halfLatitude) ** 2 +
    Math.cos(toRadians(latitude1)) * Math.cos(toRadians(latitude2)) * Math.sin(halfLongitude) ** 2;
  return 2 * earthRadius * Math.atan2(Math.sqrt(a), Math.sqrt(1 - a));
}
