/*
 * Takes the phone's facts from expo-device once, as the module loads, and puts a fallback where
 * the library may know nothing. The integrity report is asked for anew at each call, as rooting is
 * checked asynchronously.
 */
import * as ExpoDevice from 'expo-device';
import { systemSettings } from '../systemSettings';
import type { Device } from './types';

const modelName = ExpoDevice.modelName ?? 'unknown';

export const device: Device = {
  brand: ExpoDevice.brand ?? 'unknown',
  deviceId: ExpoDevice.designName ?? modelName,
  modelName,
  // The library's own value is a build's fingerprint on some makers' phones.
  systemName: 'Android',
  systemVersion: ExpoDevice.osVersion ?? '',
  isAndroid: true,
  getDeviceName: async () => ExpoDevice.deviceName ?? modelName,
  getIntegrity: async () => ({
    isRooted: await ExpoDevice.isRootedExperimentalAsync(),
    hasDeveloperOptions: systemSettings?.hasDeveloperOptions() ?? false,
  }),
};
