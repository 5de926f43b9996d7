/*
 * Fetches a JSON object from the configured address and reads one number from it by key; a missing
 * address, an error status or an unusable value rejects.
 */
import { callLimits } from '../callLimits';
import { config } from '../config';
import { fetchInTime } from '../fetchInTime';
import type { RemoteConfig } from './types';

export const remoteConfig: RemoteConfig = {
  async fetchNumber(key) {
    if (!config.REMOTE_CONFIG_URL) throw new Error('There is no remote configuration.');
    return fetchInTime(config.REMOTE_CONFIG_URL, { cache: 'no-store', limit: callLimits.question }, async (answer) => {
      if (!answer.ok) throw new Error(`The remote configuration answered ${answer.status}.`);
      // Both 3223072 and "3223072" give the same number here.
      const value = Number.parseFloat((await answer.json())[key]);
      if (Number.isNaN(value)) throw new Error(`The remote configuration has no number ${key}.`);
      return value;
    });
  },
};
