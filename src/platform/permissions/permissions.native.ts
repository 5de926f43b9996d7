import * as Location from 'expo-location';
import * as Notifications from 'expo-notifications';
import { Alert, Linking, PermissionsAndroid, Platform, type Permission as SystemPermission } from 'react-native';
import { askInTurn } from './askInTurn';
import type { Permission, Permissions, Rationale } from './types';

const { ACCESS_FINE_LOCATION, CAMERA, POST_NOTIFICATIONS, READ_EXTERNAL_STORAGE, READ_MEDIA_IMAGES, RECORD_AUDIO, WRITE_EXTERNAL_STORAGE } =
  PermissionsAndroid.PERMISSIONS;

const release = Number(Platform.Version);
const isAndroid13 = release >= 33;

/** Undefined where this release needs no permission. */
const systemNames: Record<Permission, SystemPermission | undefined> = {
  location: ACCESS_FINE_LOCATION,
  storage: release >= 29 ? undefined : WRITE_EXTERNAL_STORAGE,
  media: isAndroid13 ? READ_MEDIA_IMAGES : READ_EXTERNAL_STORAGE,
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

/** These libraries know whether the person has refused before, and whether the system would ask once more. */
const libraries = {
  // Android 12 ignores a request for the exact position alone: this one asks for both kinds together.
  location: { read: Location.getForegroundPermissionsAsync, ask: Location.requestForegroundPermissionsAsync },
  notifications: { read: Notifications.getPermissionsAsync, ask: Notifications.requestPermissionsAsync },
};

async function askWithReason({ read, ask }: (typeof libraries)['location' | 'notifications'], rationale?: Rationale) {
  const { status, canAskAgain } = await read();
  const wasRefused = status === 'denied' && canAskAgain;
  if (!rationale || !wasRefused || (await explain(rationale))) await ask();
}

async function check(permission: Permission) {
  const name = systemNames[permission];
  return !name || PermissionsAndroid.check(name);
}

async function request(permission: Permission, rationale?: Rationale) {
  if (await check(permission)) return true;
  await askInTurn(async () => {
    if (permission === 'location' || permission === 'notifications') await askWithReason(libraries[permission], rationale);
    else await PermissionsAndroid.request(systemNames[permission]!, rationale);
  });
  return check(permission);
}

export const permissions: Permissions = {
  check,
  request,
  async requestAgain(permission, rationale) {
    const { canAskAgain, granted } = await libraries[permission].read();
    // A person who has granted only the approximate position may never be asked for the exact one again, and the system
    // doesn't tell.
    if (canAskAgain && !granted) await request(permission, rationale);
    else await Linking.openSettings();
  },
  async requestAll(wanted) {
    await askInTurn(() => PermissionsAndroid.requestMultiple(wanted.flatMap((permission) => systemNames[permission] ?? [])));
    return (await Promise.all(wanted.map(check))).every(Boolean);
  },
};
