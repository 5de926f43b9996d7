/*
 * Turns whatever stopped the lists from loading into one `Trouble`, and that into something to do
 * and something to say. `troubleOf` sorts a failure, `remedy` runs the matching request before
 * another try, and `useWords` supplies the text and picture for the notice.
 */
import { useTranslate, type TranslationKey } from '@/languages';
import { location, LocationError, type LocationFailure } from '@/platform/location';
import { warn } from '@/platform/warn';
import { requestGpsAgain } from '@/services/permissions';
import { noPosition, positionFailureOf } from '@/ui/kit/feedback/noPosition';
import type { VectorShape } from '@/ui/pictures/vector/types';
import { shapes } from './shapes';

/** What keeps the lists from being loaded. */
export type Trouble = LocationFailure | 'offline' | 'noAnswer' | 'noRoster';

/** Of a failure, or of the message that a failed load keeps of it. */
export function troubleOf(failure: unknown): Trouble {
  // The error object names its reason itself; anything else, such as a kept message, goes through
  // `positionFailureOf`, and what that doesn't know counts as 'noAnswer'.
  if (failure instanceof LocationError) return failure.reason;
  return positionFailureOf(failure) ?? 'noAnswer';
}

/**
 * Partial on purpose: for a trouble without an entry, such as 'offline', `remedy` does nothing and
 * resolves.
 */
const remedies: Partial<Record<Trouble, () => Promise<unknown>>> = {
  denied: requestGpsAgain,
  approximate: requestGpsAgain,
  unavailable: location.promptForService,
};

/** Does what may help before the next try. */
export const remedy = async (trouble: Trouble | undefined): Promise<void> =>
  void (await (trouble && remedies[trouble]?.().catch((error) => warn('The position could not be asked for', error))));

interface Words {
  picture: readonly VectorShape[];
  title: string;
  advice: string;
}

/**
 * A full `Record`, so a new kind of trouble doesn't compile until it has words.
 */
const reasons: Record<Trouble, Record<'title' | 'advice', TranslationKey>> = {
  ...noPosition,
  offline: {
    title: 'fendra_app.issue_internet.no_internet_connection',
    advice: 'fendra_app.select_shift.you_are_not_connected_to_internet',
  },
  noAnswer: {
    title: 'fendra_app.issue_internet.server_down',
    advice: 'fendra_app.issue_internet.please_try_again',
  },
  noRoster: { title: 'messages.marking.unknown_shifts', advice: 'fendra_app.issue_internet.please_try_again' },
};

export function useWords(trouble: Trouble): Words {
  const translate = useTranslate();
  const { title, advice } = reasons[trouble];
  // The keys of `noPosition` decide here too: its troubles get the struck-out place, and the
  // others, such as 'noRoster', the offline picture.
  const picture = trouble in noPosition ? shapes.noPlace : shapes.noNetwork;
  return { title: translate(title), advice: translate(advice), picture };
}
