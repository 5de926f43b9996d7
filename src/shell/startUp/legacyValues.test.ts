/*
 * Runs the move of legacy values against AsyncStorage, seeded before each test with three
 * unprefixed keys, and checks what arrives in the new store and what stays behind.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { keyValueStore } from '@/platform/storage';
import { moveLegacyValues } from './legacyValues';

jest.mock('@/platform/crashReports', () => ({ crashReports: { captureException: jest.fn() } }));

const left = async () => (await AsyncStorage.getAllKeys()).filter((key) => !key.startsWith('app:'));

beforeEach(async () => {
  await AsyncStorage.clear();
  await AsyncStorage.multiSet([
    ['access_token', 'old'],
    ['siteId', 'site-1'],
    ['another', 'value'],
  ]);
});
afterEach(() => jest.restoreAllMocks());

test('moves what an older version left, but over nothing newer', async () => {
  await keyValueStore.setItem('access_token', 'new');
  await moveLegacyValues();
  expect(await keyValueStore.getItem('access_token')).toBe('new');
  expect(await keyValueStore.getItem('siteId')).toBe('site-1');
  // Even `another`, which is not in the list of keys to copy, is deleted with the rest.
  expect(await left()).toEqual([]);
});

test('keeps every old value until all copies are written', async () => {
  // One refused write is enough to skip the deletion, so all three old keys remain and the second
  // run can copy `access_token`.
  jest.spyOn(keyValueStore, 'setItem').mockRejectedValueOnce(new Error('The disk is full'));
  await moveLegacyValues();
  expect(await left()).toHaveLength(3);
  await moveLegacyValues();
  expect(await keyValueStore.getItem('access_token')).toBe('old');
  expect(await left()).toEqual([]);
});
