import * as Location from 'expo-location';
import { Alert, PermissionsAndroid, Platform, type Permission as SystemPermission } from 'react-native';
import { askInTurn } from './askInTurn';
import type { Permission, Permissions, Rationale } from './types';

const { ACCESS_FINE_LOCATION, CAMERA, POST_NOTIFICATIONS, RECORD_AUDIO, WRITE_EXTERNAL_STORAGE } =
  PermissionsAndroid.PERMISSIONS;

const isAndroid13 = Number(Platform.Version) >= 33;

/** Undefined where this release needs no permission. */
const systemNames: Record<Permission, SystemPermission | undefined> = {
  location: ACCESS_FINE_LOCATION,
  storage: isAndroid13 ? undefined : WRITE_EXTERNAL_STORAGE,
  notifications: isAndroid13 ? POST_NOTIFICATIONS : undefined,
  camera: CAMERA,
  microphone: RECORD_AUDIO,
};

const explain = ({ title, message, buttonNeutral, buttonNegative, buttonPositive }: Rationale) =>
  new Promise<boolean>((resolve) =>
    Alert.alert(title, message, [
      { text: buttonNeutral, onPress: () => resolve(false) },
      { text: buttonNegative, onPress: () => resolve(false) },
      { text: buttonPositive, onPress: () => resolve(true) },
    ]),
  );

/** Android 12 ignores a request for the exact position alone; this library asks for both kinds together. */
async function requestLocation(rationale?: Rationale) {
  const { status, canAskAgain } = await Location.getForegroundPermissionsAsync();
  const wasRefused = status === Location.PermissionStatus.DENIED && canAskAgain;
  if (rationale && wasRefused && !(await explain(rationale))) return false;
  const { android } = await Location.requestForegroundPermissionsAsync();
  return android?.accuracy === 'fine';
}

async function check(permission: Permission) {
  const name = systemNames[permission];
  return !name || PermissionsAndroid.check(name);
}

export const permissions: Permissions = {
  check,
  async request(permission, rationale) {
    const name = systemNames[permission];
    if (!name || (await check(permission))) return true;
    if (permission === 'location') return askInTurn(() => requestLocation(rationale));
    const answer = await askInTurn(() => PermissionsAndroid.request(name, rationale));
    return answer === PermissionsAndroid.RESULTS.GRANTED;
  },
  async requestAll(wanted) {
    const names = wanted.flatMap((permission) => systemNames[permission] ?? []);
    const answers = await askInTurn(() => PermissionsAndroid.requestMultiple(names));
    return names.every((name) => answers[name] === PermissionsAndroid.RESULTS.GRANTED);
  },
};
