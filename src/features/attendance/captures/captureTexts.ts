import type { Translate } from '@/languages';
import { dayjs } from '@/services/dates';
import { readSiteShift, refusalWords } from '@/services/offline';
import { textsOfType } from '../marking/typesContent';

/** Minutes ahead of UTC where the service's people work, whatever the phone is set to. */
const workingZone = 330;

export const captureTime = (sessionId: string) =>
  dayjs(Number.parseInt(sessionId, 10)).utcOffset(workingZone).format('MMM DD, hh:mm A');

/** Why a capture was refused: what its result type says, else the service's own words. */
export function refusalReason(siteShift: string, translate: Translate): string {
  const refusal = readSiteShift(siteShift);
  return textsOfType(refusal.type, translate).message || refusalWords(refusal, translate);
}
