import { useTranslate, type TranslationKey } from '@/languages';
import type { LocationFailure } from '@/platform/location';
import { noPosition } from '@/ui/kit/feedback/noPosition';
import type { VectorShape } from '@/ui/pictures/vector/types';
import { unknownShifts } from '../marking/selection';
import { shapes } from './shapes';

/** What keeps the lists from being loaded. */
export type Trouble = LocationFailure | 'offline' | 'noAnswer' | 'noRoster';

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
