/*
 * Checks whether `requestAgain` leads to the system's question or to the settings. Both calls are
 * replaced by ones that note themselves in `ways`, so the comparison also proves that only one of
 * them was made.
 */
import * as Location from 'expo-location';
import { Linking, PermissionsAndroid } from 'react-native';
import { permissions } from './permissions.native';

jest.mock('expo-location', () => ({ getForegroundPermissionsAsync: jest.fn(), requestForegroundPermissionsAsync: jest.fn() }));

// In the third row `granted` alone decides for the settings, although the library could still ask.
it.each([
  ['a first refusal', { status: 'denied', granted: false, canAskAgain: true }, 'question'],
  ['a refusal for good', { status: 'denied', granted: false, canAskAgain: false }, 'settings'],
  ['the rough position alone', { status: 'granted', granted: true, canAskAgain: true }, 'settings'],
])('leads to the exact position after %s', async (_, known, way) => {
  const ways: string[] = [];
  // With the exact position never granted, `request` can't return early and has to reach the
  // library's question.
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false);
  jest.spyOn(Linking, 'openSettings').mockImplementation(async () => void ways.push('settings'));
  jest.mocked(Location.getForegroundPermissionsAsync).mockResolvedValue(known as Location.LocationPermissionResponse);
  jest.mocked(Location.requestForegroundPermissionsAsync).mockImplementation(async () => {
    ways.push('question');
    return known as Location.LocationPermissionResponse;
  });
  await permissions.requestAgain('location');
  expect(ways).toEqual([way]);
});
