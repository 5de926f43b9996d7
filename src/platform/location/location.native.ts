import * as ExpoLocation from 'expo-location';
import { AppState } from 'react-native';
import { inTime } from '../inTime';
import { askInTurn } from '../permissions/askInTurn';
import { LocationError, type Location } from './types';

const isOn = () => ExpoLocation.hasServicesEnabledAsync();

async function readPosition() {
  const { android } = await ExpoLocation.getForegroundPermissionsAsync();
  // The library would take an approximate position for an exact one.
  if (android?.accuracy !== 'fine') throw new LocationError(android?.accuracy === 'coarse' ? 'approximate' : 'denied');
  try {
    return await ExpoLocation.getCurrentPositionAsync({
      accuracy: ExpoLocation.Accuracy.Highest,
      // Off, since only `promptForService` may ask the person.
      mayShowUserSettingsDialog: false,
    });
  } catch {
    // A service that is on and still finds nothing needs the open sky.
    throw new LocationError((await isOn()) ? 'timeout' : 'unavailable');
  }
}

export const location: Location = {
  async getCurrentPosition({ timeout = 20_000 } = {}) {
    const { coords, mocked } = await inTime(readPosition(), timeout, () => new LocationError('timeout'));
    return {
      latitude: coords.latitude ?? null,
      longitude: coords.longitude ?? null,
      isLocationMocked: mocked ?? false,
    };
  },
  async promptForService() {
    if (await isOn()) return true;
    // Gives false too when the phone calls it off right after the person's consent.
    return askInTurn(() => ExpoLocation.enableNetworkProviderAsync()).then(() => true, () => false);
  },
  /** The library tells no changes, so it is asked whenever the person comes back from the system's settings. */
  onServiceChange(listener) {
    let last = isOn();
    const compare = async () => {
      const before = last;
      last = isOn();
      const now = await last;
      if (now !== (await before)) listener(now);
    };
    // "focus" comes when the quick settings close over the running app.
    const subscriptions = [AppState.addEventListener('change', compare), AppState.addEventListener('focus', compare)];
    return () => subscriptions.forEach((subscription) => subscription.remove());
  },
};
