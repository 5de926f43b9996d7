/*
 * Gives the probe's address and its timing, which quickens after a failure.
 */
import { config } from '../config';
import type { ProbeSettings } from './types';

export const probing: ProbeSettings = {
  url: config.PROBE_URL,
  reachableInterval: 60_000,
  unreachableInterval: 5000,
  timeout: 15_000,
};
