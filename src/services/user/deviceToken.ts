import { manifest } from '@/platform/config/build';
import { config } from '@/platform/config';
import { device } from '@/platform/device';
import { keyValueStore } from '@/platform/storage';
import { warn } from '@/platform/warn';
import { send } from '../requests';

/** Registers this installation for push messages. Stored only once accepted, so a failure is tried again. */
export async function setFcmTokenToFirebase(token: string): Promise<void> {
  try {
    await send({
      method: 'POST',
      url: `${config.BASE_COMMS_URL}/v1/device-token`,
      hasClient: true,
      body: {
        token,
        platform: device.systemName.toUpperCase(),
        // Spelt so by the service.
        medadata: { deviceId: device.deviceId, appVersion: manifest.version, osVersion: device.systemVersion },
      },
    });
    await keyValueStore.setItem('fcmToken', token);
  } catch (error) {
    warn('The push token could not be registered', error);
  }
}
