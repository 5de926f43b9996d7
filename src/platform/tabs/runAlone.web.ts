import type { RunAlone } from './types';

export const runAlone: RunAlone = async (name, work) => navigator.locks.request(name, work);
