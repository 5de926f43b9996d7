import { links } from '@/platform/links';
import { startSession } from '@/session';
import { moveLegacyValues } from './legacyValues';

/** Once the screens can follow: a sign-in or its failure may come at once. */
export async function takeUpSession(): Promise<void> {
  await moveLegacyValues();
  await startSession(await links.initial());
}
