import { useEffect, useRef, type KeyboardEvent } from 'react';
import type { FlatList } from 'react-native';

const openingKeys = [' ', 'ArrowDown', 'ArrowUp'];

/** Lets a select box open by the keys that open one in any page. */
export const useBoxKeys = (open: () => void) => ({
  onKeyDown: (event: KeyboardEvent) => {
    if (!openingKeys.includes(event.key)) return;
    event.preventDefault();
    open();
  },
});

/** Puts the focus on the selected row and lets the arrow keys lead on from there. */
export function useListKeys() {
  const list = useRef<FlatList>(null);
  const rows = () => {
    const element = list.current?.getScrollableNode() as HTMLElement | undefined;
    return Array.from(element?.querySelectorAll<HTMLElement>('[role=option]') ?? []);
  };

  useEffect(() => {
    const options = rows();
    (options.find((row) => row.ariaSelected === 'true') ?? options[0])?.focus();
  }, []);

  const onKeyDown = (event: KeyboardEvent) => {
    const step = { ArrowDown: 1, ArrowUp: -1 }[event.key];
    if (event.key === ' ') (event.target as HTMLElement).click();
    else if (!step) return;
    else rows()[rows().indexOf(event.target as HTMLElement) + step]?.focus();
    event.preventDefault();
  };
  return { ref: list, role: 'listbox', onKeyDown };
}
