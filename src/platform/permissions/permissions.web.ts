/*
 * Answers permission questions by the means a browser has. `request` first goes through `check`
 * and turns to the matching entry of `requests` only when that doesn't report a grant, so a failed
 * query still leads to a question. Camera, microphone and location are asked for by using them
 * briefly, while storage and media count as granted throughout.
 */
import type { Permission, Permissions } from './types';

const browserNames: Record<Exclude<Permission, 'storage' | 'media'>, string> = {
  location: 'geolocation',
  notifications: 'notifications',
  camera: 'camera',
  microphone: 'microphone',
};

async function check(permission: Permission): Promise<boolean> {
  if (permission === 'storage' || permission === 'media') return true;
  try {
    const status = await navigator.permissions.query({ name: browserNames[permission] as PermissionName });
    return status.state === 'granted';
  } catch {
    return false; // Some browsers can't be asked about each of them.
  }
}

async function requestMedia(video: boolean, audio: boolean): Promise<boolean> {
  try {
    const stream = await navigator.mediaDevices.getUserMedia({ video, audio });
    // The stream was opened only to raise the question; stopping its tracks releases the camera or
    // microphone.
    stream.getTracks().forEach((track) => track.stop());
    return true;
  } catch {
    return false;
  }
}

/** Reads a position, since only that makes a browser ask for the permission. An old one will do. */
const requestLocation = () =>
  new Promise<boolean>((resolve) =>
    navigator.geolocation.getCurrentPosition(
      () => resolve(true),
      (error) => resolve(error.code !== error.PERMISSION_DENIED),
      { maximumAge: Infinity, timeout: 5000 },
    ),
  );

/**
 * For the location only an explicit denial counts as a no: a timeout after five seconds still
 * gives true.
 */
const requests: Record<Permission, () => Promise<boolean>> = {
  location: requestLocation,
  storage: async () => true,
  media: async () => true,
  // The `in` test comes first because naming a missing `Notification` would throw instead of
  // giving false.
  notifications: async () => 'Notification' in window && (await Notification.requestPermission()) === 'granted',
  camera: () => requestMedia(true, false),
  microphone: () => requestMedia(false, true),
};

const request = async (permission: Permission) => (await check(permission)) || requests[permission]();

export const permissions: Permissions = {
  check,
  request,
  requestAgain: async (permission) => void (await request(permission)),
  async requestAll(wanted) {
    const hasBothMedia = wanted.includes('camera') && wanted.includes('microphone');
    const isGranted = !hasBothMedia || (await requestMedia(true, true)); // one question instead of two
    // For camera, microphone and location, the first two are settled by the shared question above
    // and only location remains for the loop.
    const rest = hasBothMedia ? wanted.filter((one) => one !== 'camera' && one !== 'microphone') : wanted;
    const answers: boolean[] = [];
    // Each answer is awaited before the next question is put, and a refusal doesn't keep the
    // remaining ones from being asked.
    for (const permission of rest) answers.push(await request(permission));
    return isGranted && answers.every(Boolean);
  },
};
