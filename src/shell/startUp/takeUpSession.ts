import { links } from '@/platform/links';
import { startSession } from '@/session';
import { moveLegacyValues } from './legacyValues';

/** Takes up the stored session. To be called once the screens listen, as a sign-in or a failure can come at once. */
export async function takeUpSession(): Promise<void> {
  await moveLegacyValues();
  await startSession(await links.initial());
}
