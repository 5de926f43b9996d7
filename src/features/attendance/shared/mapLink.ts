import { config } from '@/platform/config';

/** Opens the way to an address in a map outside the app. */
export const mapLink = (address = ''): string =>
  config.GOOGLE_MAPS_NAVIGATION_URL + encodeURIComponent(address).replaceAll('%20', '+');
