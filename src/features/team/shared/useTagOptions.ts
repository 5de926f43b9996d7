/*
 * Supplies the options of one filter tab, either from the loaded lists or, when there are too many
 * to list, from a search on request. `useOptionSearch` handles the typing and decides which way
 * applies; this hook loads, searches and merges the states of both answers into one.
 */
import { useCallback, useState } from 'react';
import { useAppDispatch } from '@/store';
import type { TagRecord } from '@/store/types';
import { useOptionSearch } from '@/ui/kit/filters/useOptionSearch';
import {
  getSiteRoleFilter,
  getSiteRoleFilterCount,
  getTagSearch,
  resetTagSearch,
  type PermittedTags,
  type TagKind,
} from '../service/tags';
import { useAnswer } from './useAnswer';

interface TagOptions {
  isOpen: boolean;
  kind: TagKind;
  ticked: readonly TagRecord[];
  permitted: PermittedTags;
}

/** The sites or roles that the filter sheet offers, and the search among them. */
export function useTagOptions({ isOpen, kind, ticked, permitted }: TagOptions) {
  const dispatch = useAppDispatch();
  const { location, roleFunction } = permitted;
  const lists = useAnswer('teamFilter', { location, roleFunction });
  const { data = [], count } = lists.value?.[`${kind}Filter`] ?? {};
  // Keeps its identity until the permitted sites or roles change.
  const load = useCallback(() => {
    void dispatch(getSiteRoleFilter({ location, roleFunction }));
    void dispatch(getSiteRoleFilterCount({ location, roleFunction }));
  }, [dispatch, location, roleFunction]);

  const [searchedText, setSearchedText] = useState('');
  const found = useAnswer('searchFilterData', { type: kind, searchedText });
  const search = (typed: string) => {
    setSearchedText(typed);
    void dispatch(getTagSearch({ type: kind, searchedText: typed }));
  };
  const { text, isTooMany, isWaiting, matches, onSearch } = useOptionSearch<TagRecord>({
    isOpen, load, options: data, count, search,
    forget() {
      // Nothing was asked without a searched text, so there is nothing to reset.
      if (searchedText) dispatch(resetTagSearch());
      setSearchedText('');
    },
  });

  // An empty text gives no results, even if an earlier answer is still held.
  const results: readonly TagRecord[] = (searchedText && found.value?.[kind]) || [];
  // With few options `matches` is shown, so the state of a search on request mustn't count.
  const searching = isTooMany && searchedText ? found : { isLoading: false, failure: false };
  // If 3 tags are found, those 3 are offered; if none is, the ticked ones are, so they can still
  // be unticked.
  const offered = results.length > 0 ? results : ticked;
  return {
    text,
    onSearch,
    isLoading: lists.isLoading || isWaiting || searching.isLoading,
    failure: (!lists.value && lists.failure) || searching.failure,
    onRetry: lists.value ? () => search(searchedText) : load,
    options: isTooMany ? offered : matches,
    /** There are too many options to list, and none is found or ticked. */
    needsSearch: isTooMany && offered.length === 0,
  };
}
