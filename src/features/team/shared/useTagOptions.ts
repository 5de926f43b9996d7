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
import { useAnswer } from './useAnswer';
import { usePause } from '@/ui/kit/fields/usePause';

/** With more tags than this the service searches, and the list shows only what it has found. */
const mostListed = 20;

const matching = (tags: readonly TagRecord[], text: string) => {
  const wanted = text.trim().toLowerCase();
  return wanted ? tags.filter(({ name }) => name.toLowerCase().includes(wanted)) : [];
};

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
  const { data = [], count = data.length } = lists.value?.[`${kind}Filter`] ?? {};
  const isTooMany = count > mostListed;

  const [text, setText] = useState('');
  const [searchedText, setSearchedText] = useState('');
  const found = useAnswer('searchFilterData', { type: kind, searchedText });
  const search = (typed: string) => {
    setSearchedText(typed);
    void dispatch(getTagSearch({ type: kind, searchedText: typed }));
  };
  const { isWaiting, runSoon, drop } = usePause(search);

  const loadLists = useCallback(() => {
    void dispatch(getSiteRoleFilter({ location, roleFunction }));
    void dispatch(getSiteRoleFilterCount({ location, roleFunction }));
  }, [dispatch, location, roleFunction]);
  useEffect(() => {
    if (isOpen) loadLists();
  }, [isOpen, loadLists]);
  useEffect(() => {
    if (!isOpen) return undefined;
    return () => {
      drop();
      dispatch(resetTagSearch());
    };
  }, [dispatch, isOpen, drop]);

  const onSearch = (typed: string) => {
    setText(typed);
    if (isTooMany && typed.trim()) return runSoon(typed.trim());
    drop();
    if (searchedText) dispatch(resetTagSearch());
    setSearchedText('');
  };
  const [wasOpen, setWasOpen] = useState(isOpen);
  if (isOpen !== wasOpen) {
    setWasOpen(isOpen);
    setText('');
    setSearchedText('');
  }

  const results: readonly TagRecord[] = (searchedText && found.value?.[kind]) || [];
  const searching = isTooMany && searchedText ? found : { isLoading: false, failure: false };
  const listed = text ? matching(data, text) : data;
  const offered = results.length > 0 ? results : ticked;
  return {
    text,
    onSearch,
    isLoading: lists.isLoading || isWaiting || searching.isLoading,
    failure: (!lists.value && lists.failure) || searching.failure,
    onRetry: lists.value ? () => search(searchedText) : loadLists,
    tags: isTooMany ? offered : listed,
    /** There are too many to list, and nothing is found or ticked. */
    needsSearch: isTooMany && offered.length === 0,
  };
}
