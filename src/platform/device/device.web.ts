/*
 * Describes the browser as a device by its user agent, read once at load. The integrity report is
 * constant: nothing is checked here.
 */
import type { Device } from './types';
import { readUserAgent } from './userAgent';

const { systemName, systemVersion, modelName } = readUserAgent(navigator.userAgent);

export const device: Device = {
  brand: 'Browser',
  deviceId: modelName,
  modelName,
  systemName,
  systemVersion,
  isAndroid: false,
  getDeviceName: async () => modelName,
  getIntegrity: async () => ({ isRooted: false, hasDeveloperOptions: false }),
};
