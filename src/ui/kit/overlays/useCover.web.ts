import { useLayoutEffect, useRef } from 'react';

/** For a layer that lies over its neighbours: keeps the focus out of them while it is there. */
export function useCover() {
  const layer = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const cover = layer.current;
    const neighbours = Array.from(cover?.parentElement?.children ?? []) as HTMLElement[];
    const covered = neighbours.filter((neighbour) => neighbour !== cover && !neighbour.inert);
    const lastFocus = document.activeElement as HTMLElement | null;
    for (const neighbour of covered) neighbour.inert = true;
    cover?.focus();
    return () => {
      for (const neighbour of covered) neighbour.inert = false;
      lastFocus?.focus();
    };
  }, []);
  return layer;
}
