import { config } from '../config';
import type { RemoteConfig } from './types';

const timeout = 15_000;

export const remoteConfig: RemoteConfig = {
  async fetchNumber(key) {
    if (!config.REMOTE_CONFIG_URL) throw new Error('There is no remote configuration.');
    const controller = new AbortController();
    const timer = setTimeout(() => controller.abort(), timeout);
    try {
      const answer = await fetch(config.REMOTE_CONFIG_URL, { cache: 'no-store', signal: controller.signal });
      if (!answer.ok) throw new Error(`The remote configuration answered ${answer.status}.`);
      const value = Number.parseFloat((await answer.json())[key]);
      if (Number.isNaN(value)) throw new Error(`The remote configuration has no number ${key}.`);
      return value;
    } finally {
      clearTimeout(timer);
    }
  },
};
