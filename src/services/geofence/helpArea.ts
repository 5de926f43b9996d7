import { keyValueStore } from '@/platform/storage';
import { getLatLong } from './verifyLocation';

const storedAnswer = 'help_support_enabled';
const area = { latitude: [8.4, 37.6], longitude: [68.7, 97.25] } as const;

const isWithin = (degrees: number | null, [from, to]: readonly [number, number]) =>
  degrees !== null && from <= degrees && degrees <= to;

/** Notes whether help is offered where the phone is. Without a position the last answer stays in force. */
export async function checkIfHelpAndSupportEnabled() {
  const position = await getLatLong().catch(() => undefined);
  if (!position) return;
  const isOffered =
    isWithin(position.latitude, area.latitude) && isWithin(position.longitude, area.longitude);
  await keyValueStore.setItem(storedAnswer, String(isOffered));
}

export const isHelpAndSupportEnabled = async () => (await keyValueStore.getItem(storedAnswer)) === 'true';
