/*
 * Turns a position into a street address with one request: the address template from the settings
 * is filled in, fetched within a time limit, and the first result's text is returned.
 */
import { callLimits } from '../callLimits';
import { config } from '../config';
import { fetchInTime } from '../fetchInTime';
import type { Geocoding } from './types';

interface Answer {
  results?: { formatted_address?: string }[];
}

const addressOf = (latitude: number, longitude: number) =>
  config.GEOCODE_URL.replace('{latitude}', String(latitude))
    .replace('{longitude}', String(longitude))
    .replace('{key}', encodeURIComponent(config.GEOCODE_KEY));

export const geocoding: Geocoding = {
  getAddress: (latitude, longitude) =>
    fetchInTime(addressOf(latitude, longitude), { limit: callLimits.question }, async (answer) => {
      if (!answer.ok) throw new Error(`The geocoder answered ${answer.status}`);
      const { results } = (await answer.json()) as Answer;
      // An absent or empty list gives null, and so does a first result without an address.
      return results?.[0]?.formatted_address ?? null;
    }),
};
