/*
 * Connects the general search slider with the requests for members. Each search asks for a count
 * and a first page, both limited by the question of the list behind it. The answers are then
 * looked up by question and text, and the slider gets them with what it needs to load further
 * pages.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/store';
import { useErrorOf, useIsLoading } from '@/store/selectors';
import type { MembersQuestion } from '../service/members';
import { getEmployeeSearchCount, getEmployeeSearchList, resetEmployeeSearch } from '../service/search';
import { hasFurtherPage } from '../shared/memberRows';
import { useAnswer } from '../shared/useAnswer';
import { useSearch } from '../shared/useSearch';

const moreKey = 'empListSearchLoadMore';

/** Finds members among those that the list is about, with the same filter. */
export function useMemberSearch({ isFacePending, question }: { isFacePending: boolean; question: MembersQuestion }) {
  const dispatch = useAppDispatch();
  const ask = (searchedText: string) => {
    void dispatch(getEmployeeSearchCount({ ...question, isFacePending, searchedText }));
    void dispatch(getEmployeeSearchList({ ...question, isFacePending, searchedText }));
  };
  const { searchedText, open, clear, slider } = useSearch({ search: ask, reset: () => dispatch(resetEmployeeSearch()) });
  // Reads the latest text without making it a trigger: a new text is left to useSearch, and an
  // empty one asks nothing.
  const askAgain = useEffectEvent(() => {
    if (searchedText) ask(searchedText);
  });
  // A filter can change while a text is being searched. The same text is then asked again within
  // the new question.
  useEffect(() => askAgain(), [question]);

  const search = { ...question, isFacePending, searchedText };
  // An unknown count is taken as endless, so it doesn't by itself end the paging.
  const total = useAnswer('empSearchCount', search).value ?? Infinity;
  const found = useAnswer('empSearchedList', search);
  const lastPage = useAppSelector(({ team }) => team.empSearchListPageNumber ?? 1);
  return {
    open,
    slider: {
      ...slider,
      results: searchedText ? found : undefined,
      onResetSearch: clear,
      hasMore: hasFurtherPage(total, found.value ?? [], lastPage),
      isLoadingMore: useIsLoading('team', moreKey),
      moreError: useErrorOf('team', moreKey),
      // Pages count from 1: after the first, lastPage is 1 and page 2 is asked for. The separate
      // key keeps this load's progress and error apart from those of a new search.
      onMore: () =>
        void dispatch(getEmployeeSearchList({ ...search, key: moreKey, pageNumber: lastPage + 1, isLoadMore: true })),
    },
  };
}
