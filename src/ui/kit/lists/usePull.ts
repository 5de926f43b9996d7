/*
 * Turns touch and mouse movements on a frame into a pull distance. A press at the top of the list
 * sets a starting point, a movement past the slop becomes a pull, and the release refreshes if the
 * pull was long enough and then returns the distance to 0. The start and distance live in the
 * effect, where the handlers read them at once; the state only serves the drawing.
 */
import { useEffect, useEffectEvent, useState, type RefObject } from 'react';
import type { View } from 'react-native';

/** In points. A shorter movement is a press. */
const slop = 8;
/**
 * The pull that refreshes. As it grows at half the finger's speed after the slop, this takes 120
 * points of movement: (120 - 8) / 2 = 56.
 */
const enough = 56;
const furthest = 88;

/**
 * One shared function, because `removeEventListener` needs the same reference that was added.
 */
const swallow = (event: Event) => event.stopPropagation();

/** A browser takes the end of a pull with the mouse for a click on what lies below. */
function swallowNextClick() {
  // In the capture phase the window hears the click before the elements below do.
  window.addEventListener('click', swallow, true);
  // The click follows the mouse's release directly, so the timer runs after it. If no click comes,
  // the listener still goes and the next real one gets through.
  setTimeout(() => window.removeEventListener('click', swallow, true));
}

interface PullOptions {
  isOff: boolean;
  onRefresh: () => void;
}

/** How far the list in the frame is pulled down from its top. */
export function usePull(frame: RefObject<View | null>, { isOff, onRefresh }: PullOptions): number {
  const [pulled, setPulled] = useState(0);
  // Effect events read the latest props, so the listeners needn't be replaced in the middle of a
  // pull. This one is asked only when a pull begins.
  const canPull = useEffectEvent(() => !isOff);
  const refresh = useEffectEvent(onRefresh);

  useEffect(() => {
    const area = frame.current as unknown as HTMLElement;
    let from: number | undefined;
    let distance = 0;

    const begin = (y: number, target: EventTarget | null) => {
      const isTyping = (target as HTMLElement).closest('input, textarea');
      // In a text field a drag selects text, and in a list scrolled down it scrolls back up, so
      // neither starts a pull.
      if (!isTyping && canPull() && area.firstElementChild?.scrollTop === 0) from = y;
    };
    const move = (y: number, event: Event) => {
      if (from === undefined) return;
      const way = y - from;
      // Gives up until the next press, so that turning back down in the same movement doesn't
      // pull.
      if (distance === 0 && way < -slop) from = undefined; // the person scrolls
      if (way < slop && distance === 0) return;
      if (event.cancelable) event.preventDefault();
      getSelection()?.removeAllRanges();
      // At least 1 once the pull has begun: moving back up then still counts as a pull, and its
      // click is still swallowed.
      distance = Math.min(Math.max((way - slop) / 2, 1), furthest);
      setPulled(distance);
    };
    const end = () => {
      if (distance > 0) swallowNextClick();
      if (distance >= enough) refresh();
      from = undefined;
      distance = 0;
      setPulled(0);
    };

    const ends = new AbortController();
    const { signal } = ends;
    area.addEventListener('touchstart', (event) => begin(event.touches[0]!.clientY, event.target), { signal, passive: true });
    // Not passive, since `preventDefault` in `move` has to stop the browser's own scrolling.
    area.addEventListener('touchmove', (event) => move(event.touches[0]!.clientY, event), { signal, passive: false });
    area.addEventListener('touchend', end, { signal });
    area.addEventListener('touchcancel', end, { signal });
    area.addEventListener('mousedown', (event) => event.button === 0 && begin(event.clientY, event.target), { signal });
    // On the window, so that a drag goes on and ends properly when the mouse leaves the frame.
    window.addEventListener('mousemove', (event) => move(event.clientY, event), { signal });
    window.addEventListener('mouseup', end, { signal });
    // One signal removes all the listeners, those on the window included.
    return () => ends.abort();
  }, [frame]);

  return pulled;
}
