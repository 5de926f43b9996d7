import { useTranslate, type TranslationKey } from '@/languages';
import { location, LocationError, type LocationFailure } from '@/platform/location';
import { requestGpsAgain } from '@/services/permissions';
import { noPosition } from '@/ui/kit/feedback/noPosition';
import type { VectorShape } from '@/ui/pictures/vector/types';
import { unknownShifts } from '../marking/selection';
import { shapes } from './shapes';

/** What keeps the lists from being loaded. */
export type Trouble = LocationFailure | 'offline' | 'noAnswer' | 'noRoster';

const positionTroubles: readonly LocationFailure[] = ['denied', 'unavailable', 'timeout'];

/** Of a failure, or of the message that a failed load keeps of it. */
export function troubleOf(failure: unknown): Trouble {
  if (failure instanceof LocationError) return failure.reason;
  return positionTroubles.find((reason) => new LocationError(reason).message === failure) ?? 'noAnswer';
}

const remedies: Partial<Record<Trouble, () => Promise<unknown>>> = {
  denied: requestGpsAgain,
  unavailable: location.promptForService,
};

/** Does what may help before the next try. */
export const remedy = async (trouble: Trouble | undefined): Promise<void> =>
  void (await (trouble && remedies[trouble]?.().catch(console.warn)));

interface Words {
  picture: readonly VectorShape[];
  title: string;
  advice: string;
}

const noLists: Record<'offline' | 'noAnswer', Record<'title' | 'advice', TranslationKey>> = {
  offline: {
    title: 'fendra_app.issue_internet.no_internet_connection',
    advice: 'fendra_app.select_shift.you_are_not_connected_to_internet',
  },
  noAnswer: {
    title: 'fendra_app.issue_internet.server_down',
    advice: 'fendra_app.issue_internet.please_try_again',
  },
};

export function useWords(trouble: Trouble): Words {
  const translate = useTranslate();
  if (trouble === 'noRoster')
    return { title: unknownShifts, advice: translate(noLists.noAnswer.advice), picture: shapes.noNetwork };
  if (trouble !== 'offline' && trouble !== 'noAnswer') return { ...noPosition[trouble], picture: shapes.noPlace };
  const { title, advice } = noLists[trouble];
  return { title: translate(title), advice: translate(advice), picture: shapes.noNetwork };
}
