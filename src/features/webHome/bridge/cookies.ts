import { config } from '@/platform/config';
import { manifest } from '@/platform/config/build';
import { device } from '@/platform/device';
import { keyValueStore } from '@/platform/storage';
import { cookies } from '@/platform/webPage';
import { isOpen } from '@/services/shiftTimes/isOpen';
import { session } from '@/session';

const domain = config.COOKIE_DOMAIN && `.${config.COOKIE_DOMAIN}`;

type Pair = readonly [name: string, value: string];

/**
 * Writes the cookies one after the other, and stops at the first failure or at the session's end: a sign-out has
 * deleted them.
 */
async function write(address: string, pairs: readonly Pair[], isCurrent = session.watch()): Promise<void> {
  for (const [name, value] of pairs) if (isCurrent()) await cookies.set(address, { name, value, domain, path: '/' });
}

const deviceFacts: readonly Pair[] = [
  ['platform', device.isAndroid ? 'Lumivo_Android' : 'Lumivo_IOS'],
  ['model', device.modelName],
  ['name', device.brand],
  ['deviceIdentity', device.deviceId],
  ['appVersion', manifest.version],
];

/** Who is signed in, and on what. */
export const writeInitial = (address: string) => write(address, [...Object.entries(session.tokens() ?? {}), ...deviceFacts]);

/** When the last shift ended and the running one started. */
export async function writeShiftTimes(address: string): Promise<void> {
  const isCurrent = session.watch();
  const [ended, started] = await Promise.all((['logoutTime', 'loginTime'] as const).map((key) => keyValueStore.getItem(key)));
  const times: Pair[] = [
    ['mark_attendance_logout', ended ?? '-1'],
    ['mark_attendance_login', started && isOpen(started) ? started : '-1'],
  ];
  await write(address, times, isCurrent);
}

/** Writes JSON without the characters that would end a cookie or get lost in it. */
const toCookieText = (value: object) =>
  JSON.stringify(value).replace(/[^ -~]|;/g, (sign) => `\\u${sign.charCodeAt(0).toString(16).padStart(4, '0')}`);

export const writeLink = (address: string, params: object) => write(address, [['deeplink_data', toCookieText(params)]]);
