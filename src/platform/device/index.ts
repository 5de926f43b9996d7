export { device } from './device';
export type { Device, DeviceFacts, IntegrityReport } from './types';
