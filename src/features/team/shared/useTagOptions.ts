import { useCallback, useEffect, useState } from 'react';
import { useAppDispatch } from '@/store';
import {
  getSiteRoleFilter,
  getSiteRoleFilterCount,
  getTagSearch,
  resetTagSearch,
  type PermittedTags,
  type TagKind,
} from '../service/tags';
import type { TagRecord } from '../types';
import { loadsOf, useAnswer } from './useAnswer';
import { usePause } from './usePause';

/** With more tags than this the service searches, and the list shows only what it has found. */
const mostListed = 20;

const matching = (tags: readonly TagRecord[], text: string) => {
  const wanted = text.trim().toLowerCase();
  return tags.filter(({ name }) => wanted && name.toLowerCase().includes(wanted));
};

/** The sites or roles that the filter sheet offers, and the search among them. */
export function useTagOptions(kind: TagKind, ticked: readonly TagRecord[], permitted: PermittedTags) {
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');
  const [searchedText, setSearchedText] = useState('');
  const lists = useAnswer('teamFilter', permitted);
  const found = useAnswer('searchFilterData', { type: kind, searchedText });
  const { data = [], count = data.length } = lists.value?.[`${kind}Filter`] ?? {};
  const isTooMany = count > mostListed;
  const { isWaiting, runSoon, drop } = usePause((typed) => {
    setSearchedText(typed);
    void dispatch(getTagSearch({ type: kind, searchedText: typed }));
  });
  const { location, roleFunction } = permitted;
  const loadLists = useCallback(() => {
    void dispatch(getSiteRoleFilter({ location, roleFunction }));
    void dispatch(getSiteRoleFilterCount({ location, roleFunction }));
  }, [dispatch, location, roleFunction]);
  useEffect(loadLists, [loadLists]);
  useEffect(() => () => dispatch(resetTagSearch()), [dispatch]);

  const onSearch = (typed: string) => {
    setText(typed);
    if (!isTooMany) return;
    if (typed.trim()) return runSoon(typed.trim());
    drop();
    setSearchedText('');
    dispatch(resetTagSearch());
  };

  const results: readonly TagRecord[] = (searchedText && found.value?.[kind]) || [];
  const isSearching = isTooMany && (isWaiting || (searchedText !== '' && found.isLoading));
  const hasSearchFailed = isTooMany && searchedText !== '' && Boolean(found.failure);
  const loads = loadsOf(lists);
  return {
    text,
    onSearch,
    isTooMany,
    tags: isTooMany ? (results.length > 0 ? results : ticked) : text ? matching(data, text) : data,
    loads: hasSearchFailed
      ? { ...loadsOf(found), isLoading: isSearching, onLoad: () => onSearch(text) }
      : { ...loads, isLoading: loads.isLoading || isSearching, onLoad: loadLists },
  };
}
