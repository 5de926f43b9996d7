/*
 * Checks both stores against what lies in AsyncStorage, which the tests also read and write
 * directly to get past the sealing and the key prefix. AsyncStorage is emptied before each test,
 * while the sealing key in SecureStore is not. The last test loads the modules anew to drop the
 * key held in memory, and then deletes the stored one.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { keyValueStore, legacyStore } from '.';

const onDisk = async () => JSON.stringify(await AsyncStorage.multiGet(await AsyncStorage.getAllKeys()));

beforeEach(() => AsyncStorage.clear());

test('secrets and personal records are unreadable on the disk and come back as they were', async () => {
  // Letters outside Latin script show that the text survives the way through bytes, and the length
  // that a large record does too.
  const record = JSON.stringify({ name: 'Ravi आशा', list: 'x'.repeat(20_000) });
  await keyValueStore.setItem('user_data', record);
  await keyValueStore.setItem('refresh_token', 'secret');
  await keyValueStore.setItem('siteId', 'site-1');
  const disk = await onDisk();
  // An unsealed item stays readable, which proves that the search below looks at real values.
  expect(disk).toContain('site-1');
  expect(disk).not.toMatch(/secret|Ravi/);
  expect(await keyValueStore.getItem('user_data')).toBe(record);
  expect(await keyValueStore.getItem('refresh_token')).toBe('secret');
});

test('a sealed value that was damaged counts as absent and can be written again', async () => {
  await keyValueStore.setItem('access_token', 'one');
  // The store was emptied before the test, so the single key here is that of the access token,
  // prefix included.
  const [key] = await AsyncStorage.getAllKeys();
  await AsyncStorage.setItem(key!, 'bm90IHNlYWxlZCBieSB1cyBhdCBhbGwgLi4uLi4u');
  expect(await keyValueStore.getItem('access_token')).toBeNull();
  await keyValueStore.setItem('access_token', 'two');
  expect(await keyValueStore.getItem('access_token')).toBe('two');
});

test('the last of several writes wins though nobody waited for them', async () => {
  // The long text takes longer to seal than the short one. Without the queue it could reach the
  // disk last and replace "last". The reads below wait in the same queue, so they see all four
  // changes.
  void keyValueStore.setItem('access_token', 'x'.repeat(500_000));
  void keyValueStore.setItem('access_token', 'last');
  void keyValueStore.setItem('siteId', 'gone');
  void keyValueStore.removeItem('siteId');
  expect(await keyValueStore.getItem('access_token')).toBe('last');
  expect(await keyValueStore.getItem('siteId')).toBeNull();
});

test('a failed write is told to its caller and stops no later one', async () => {
  jest.mocked(AsyncStorage.setItem).mockRejectedValueOnce(new Error('disk full'));
  const failing = keyValueStore.setItem('mode', 'a');
  // Queued before the first write has failed, so it shows that a rejection doesn't block the
  // queue.
  const working = keyValueStore.setItem('mode', 'b');
  await expect(failing).rejects.toThrow('disk full');
  await working;
  expect(await keyValueStore.getItem('mode')).toBe('b');
});

test.each([
  [['session'], 'app:currentTimeOfMarkAttendance app:firstCapture patch_version'],
  [['session', 'person'], 'app:firstCapture patch_version'],
] as const)('what lives as long as %s goes, with what another version has left', async (lifetimes, left) => {
  // Has no prefix, so forget passes over it in both rows.
  await AsyncStorage.setItem('patch_version', '7');
  // A prefixed key that the items don't list counts as one of the session, so it goes in both
  // rows.
  await AsyncStorage.setItem('app:of-a-later-version', 'Asha');
  for (const key of ['access_token', 'currentTimeOfMarkAttendance', 'firstCapture'] as const) await keyValueStore.setItem(key, 'one');
  await keyValueStore.forget(...lifetimes);
  expect([...(await AsyncStorage.getAllKeys())].sort().join(' ')).toBe(left);
});

test('emptying the older version’s store leaves the values copied from it', async () => {
  await AsyncStorage.setItem('siteId', 'site-1');
  // The copy lies under "app:siteId", so removing the bare "siteId" can't touch it.
  await keyValueStore.setItem('siteId', (await legacyStore.getItem('siteId'))!);
  await legacyStore.removeAll(await legacyStore.getAllKeys());
  expect(await legacyStore.getAllKeys()).toEqual([]);
  expect(await keyValueStore.getItem('siteId')).toBe('site-1');
});

test('sealed values outlive a restart, and are absent once their key is lost', async () => {
  // A fresh module registry stands for the restart: the key kept in a variable is gone and has to
  // be read from SecureStore again.
  const restart = async (test: (store: typeof keyValueStore) => Promise<void>) =>
    jest.isolateModulesAsync(() => test(jest.requireActual<typeof import('.')>('.').keyValueStore));
  await keyValueStore.setItem('access_token', 'one');
  await restart(async (store) => {
    const read = jest.spyOn(SecureStore, 'getItemAsync').mockRejectedValueOnce(new Error('busy'));
    expect(await store.getItem('access_token')).toBe('one');
    // The first read is refused and the second, after a pause, succeeds.
    expect(read).toHaveBeenCalledTimes(2);
  });
  // The sealed text stays on the disk, but nothing can open it now. The next write makes a new
  // key.
  await SecureStore.deleteItemAsync('storage_key');
  await restart(async (store) => {
    expect(await store.getItem('access_token')).toBeNull();
    await store.setItem('access_token', 'two');
    expect(await store.getItem('access_token')).toBe('two');
  });
});
