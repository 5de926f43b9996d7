import { crashReports } from '@/platform/crashReports';
import { keyValueStore, legacyStore, type StoredKey } from '@/platform/storage';

const legacyKeys: readonly StoredKey[] = [
  'refresh_token',
  'access_token',
  'userData',
  'code_verifier',
  'state',
  'table',
  'table_logs',
  'fullImageTable',
  'shifts',
  'fcmToken',
  'patch_version',
  'loginTime',
  'siteId',
  'shiftId',
  'firstCapture',
  'mode',
];

async function copy(key: StoredKey): Promise<void> {
  const value = await legacyStore.getItem(key);
  if (value && !(await keyValueStore.getItem(key))) await keyValueStore.setItem(key, value);
}

/**
 * Moves the values that an older version has stored. They are deleted only once the copies are written, and never
 * replace newer ones.
 */
export async function moveLegacyValues(): Promise<void> {
  try {
    await Promise.all(legacyKeys.map(copy));
    const left = await legacyStore.getAllKeys();
    if (left.length > 0) await legacyStore.removeAll(left);
  } catch (error) {
    crashReports.captureException(error);
  }
}
