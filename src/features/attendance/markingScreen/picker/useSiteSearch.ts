import { useEffect, useRef, useState } from 'react';
import type { Site } from '@/store/types';
import { getSiteListData } from '../../marking/siteRequests';

const pause = 200;

/** Searches sites on the server once typing pauses. An answer counts only while nothing newer was asked. */
export function useSiteSearch() {
  const [searchLoading, setSearchLoading] = useState(false);
  const [found, setFound] = useState<Site[]>();
  const newest = useRef(0);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);

  function startTurn() {
    clearTimeout(timer.current);
    newest.current += 1;
    return newest.current;
  }

  async function ask(searchText: string, turn: number) {
    const answers = await getSiteListData({ searchText }).catch(() => []);
    if (turn !== newest.current) return;
    setSearchLoading(false);
    const sites = answers.flatMap((answer) => answer.sites ?? []);
    if (sites.length > 0) setFound(sites);
  }

  return {
    searchLoading,
    /** The sites of the last search that found some. */
    found,
    forget: () => setFound(undefined),
    searchNow(text: string) {
      setSearchLoading(false);
      void ask(text, startTurn());
    },
    searchSoon(text: string) {
      const turn = startTurn();
      setSearchLoading(true);
      timer.current = setTimeout(() => void ask(text, turn), pause);
    },
  };
}
