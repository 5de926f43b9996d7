import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/store';
import type { TeamState } from '@/store/slices/team';
import type { LoadFailure, Loads } from '@/ui/kit/page/loads';
import { questionText, type TeamRecord } from '../service/ask';

export interface Answer<Value> {
  /**
   * Missing until the question is answered. The last answer stays while the question is asked again, and after a
   * failure.
   */
  value?: Value;
  isLoading: boolean;
  failure: LoadFailure;
}

type Held = Exclude<TeamRecord, 'teamFilterCount'>;

/**
 * Reads a record of the slice if it answers this question. Screens of one kind open on top of each other and share the
 * record, so each sees only what it has asked for itself.
 */
export function useAnswer<Name extends Held>(record: Name, question?: object): Answer<TeamState[Name]> {
  const text = questionText(question);
  return useAppSelector(({ team }) => {
    const asked = team.questions[record];
    const isNewest = asked?.question === text;
    const value = asked?.held === text ? team[record] : undefined;
    const failure = isNewest && asked.state === 'failed' ? (asked.failure as LoadFailure) : false;
    return { value, failure, isLoading: isNewest ? asked.state === 'asked' : value === undefined };
  }, shallowEqual);
}

/** Joins how a list's loads stand, for the kit's `PageBody` and `PagedList`. */
export function loadsOf(main: Answer<unknown>, ...beside: Answer<unknown>[]): Loads {
  const answers = [main, ...beside];
  const failure = answers.map((answer) => answer.failure).find(Boolean) ?? false;
  const isThere = main.value !== undefined;
  return {
    isLoading: answers.some(({ isLoading }) => isLoading),
    error: !isThere && failure,
    refreshError: isThere && failure,
  };
}
