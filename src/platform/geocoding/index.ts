import { config } from '../config';
import type { Geocoding } from './types';

interface Answer {
  results?: { formatted_address?: string }[];
}

const addressOf = (latitude: number, longitude: number) =>
  config.GEOCODE_URL.replace('{latitude}', String(latitude))
    .replace('{longitude}', String(longitude))
    .replace('{key}', encodeURIComponent(config.GEOCODE_KEY));

export const geocoding: Geocoding = {
  async getAddress(latitude, longitude) {
    const answer = await fetch(addressOf(latitude, longitude));
    if (!answer.ok) throw new Error(`The geocoder answered ${answer.status}`);
    const { results } = (await answer.json()) as Answer;
    return results?.[0]?.formatted_address ?? null;
  },
};
