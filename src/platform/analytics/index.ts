export { analytics } from './analytics';
export type { Analytics, EventProperties } from './types';
