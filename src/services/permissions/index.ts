import { appControl } from '@/platform/app';
import { location } from '@/platform/location';
import { permissions, type Rationale } from '@/platform/permissions';

export { signOut as forceLogout } from '@/session';

const answers = { buttonNeutral: 'Ask Me Later', buttonNegative: 'Cancel', buttonPositive: 'OK' };

const locationRationale: Rationale = {
  title: 'We need to get the location access',
  message: 'so you can mark attendance precisely',
  ...answers,
};

const notificationRationale: Rationale = {
  title: 'Notification',
  message: 'App needs access to your notification so you can get Updates',
  ...answers,
};

const warn = (error: Error) => {
  console.warn('A permission could not be asked for', error.message);
  return false;
};

/** Attendance needs the location service: whoever refuses to switch it on leaves the app. */
export async function triggerGPS(): Promise<void> {
  if (!(await location.promptForService().catch(warn))) appControl.exit();
}

export const requestGps = async () => void (await permissions.request('location', locationRationale).catch(warn));

/** For a person who tries again after a refusal. */
export const requestGpsAgain = () => permissions.requestAgain('location', locationRationale);

export const requestReadWrite = async (): Promise<boolean> =>
  (await permissions.check('storage').catch(warn)) || permissions.request('storage').catch(warn);

export async function requestNotificationPermission(): Promise<void> {
  if (!(await permissions.check('notifications').catch(warn)))
    await permissions.request('notifications', notificationRationale).catch(warn);
}

export const requestAudioVideo = async () =>
  void (await permissions.requestAll(['microphone', 'camera']).catch(warn));
