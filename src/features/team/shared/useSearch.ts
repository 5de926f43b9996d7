import { useCallback, useState } from 'react';

interface SearchActions {
  /** Asks for what matches the text. */
  search: (text: string) => void;
  /** Empties the results, also of a search that is on its way. */
  reset: () => void;
}

/** The search page of a list, for `SearchSlider`. Closed, or without a text, it holds no results. */
export function useSearch({ search, reset }: SearchActions) {
  const [isOpen, setIsOpen] = useState(false);
  const [searchedText, setSearchedText] = useState('');
  const clear = () => {
    setSearchedText('');
    if (searchedText) reset();
  };
  return {
    /** What was last searched for. */
    searchedText,
    clear,
    open: useCallback(() => setIsOpen(true), []),
    slider: {
      isOpen,
      onClose() {
        setIsOpen(false);
        clear();
      },
      handleOnSearch(text: string) {
        if (!text) return clear();
        setSearchedText(text);
        search(text);
      },
      onLoad: () => search(searchedText),
    },
  };
}
