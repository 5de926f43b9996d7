import { useEffect, useState } from 'react';
import { useAppDispatch } from '@/store';
import { getTagSearch, resetTagSearch, type TagKind } from '../service/tags';
import { useAnswer } from '../shared/useAnswer';
import { usePause } from '@/ui/kit/fields/usePause';

/** One of the two boxes of the page. */
export type Box = 'default' | 'others';

/** Finds sites or roles for the open box, one search at a time. */
export function useTagSearch(type: TagKind, box: Box) {
  const dispatch = useAppDispatch();
  const [asked, setAsked] = useState({ box, text: '' });
  const found = useAnswer('searchFilterData', { type: asked.box, searchedText: asked.text });

  const search = (text: string) => {
    setAsked({ box, text });
    void dispatch(getTagSearch({ type, searchedText: text, box }));
  };
  const { isWaiting, runSoon, drop } = usePause(search);
  const clear = () => {
    drop();
    setAsked({ box, text: '' });
    dispatch(resetTagSearch());
  };
  useEffect(() => () => void dispatch(resetTagSearch()), [dispatch]);

  const isAsked = asked.text !== '';
  return {
    isLoading: isWaiting || (isAsked && found.isLoading),
    failure: isAsked && found.failure,
    /** Missing while nothing is searched for. */
    found: isAsked ? (found.value?.[asked.box] ?? []) : undefined,
    searchedText: asked.text,
    search,
    /** Searches once typing pauses. */
    onType: (typed: string) => (typed.trim() ? runSoon(typed.trim()) : clear()),
    clear,
    drop,
  };
}
