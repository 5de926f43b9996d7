export { device } from './device';
export type { Device } from './types';
