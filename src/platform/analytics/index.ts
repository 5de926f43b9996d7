export { analytics } from './analytics';
export type { EventProperties } from './types';
