import { useEffect, useEffectEvent, useState } from 'react';
import { usePause } from '../fields/usePause';

/** With more options than this the list shows only what a search at the service finds. */
const mostListed = 20;

interface OptionSearch<Entry> {
  /** Whether the filter is. */
  isOpen: boolean;
  /** Asks for the options, at each opening. */
  load: () => void;
  options: readonly Entry[];
  /** How many there are, also of those that aren't listed. */
  count?: number;
  /** Asks the service. */
  search: (text: string) => void;
  /** Drops the last search and its results. */
  forget: () => void;
}

/** The options of a filter, and the search among them. */
export function useOptionSearch<Entry extends { name: string }>(props: OptionSearch<Entry>) {
  const { isOpen, load, options, count = options.length, search, forget } = props;
  const [text, setText] = useState('');
  const { isWaiting, runSoon, drop } = usePause(search);
  const isTooMany = count > mostListed;
  const wanted = text.trim().toLowerCase();

  const onSearch = (typed: string) => {
    setText(typed);
    if (isTooMany && typed.trim()) return runSoon(typed.trim());
    drop();
    forget();
  };
  const clear = useEffectEvent(() => onSearch(''));
  useEffect(() => {
    if (!isOpen) return undefined;
    load();
    return () => clear();
  }, [isOpen, load]);

  return {
    text,
    isTooMany,
    isWaiting,
    /** The loaded options that match the text. */
    matches: text ? options.filter(({ name }) => wanted && name.toLowerCase().includes(wanted)) : options,
    onSearch,
  };
}
