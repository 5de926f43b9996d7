/*
 * Starts the work at once and returns its own promise.
 */
import type { RunAlone } from './types';

export const runAlone: RunAlone = (_name, work) => work();
