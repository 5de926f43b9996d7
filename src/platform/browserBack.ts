import type { Unsubscribe } from './types';

const takers: (() => void)[] = [];

function turnBack(event: NavigateEvent) {
  // The app's own steps go on as they are.
  if (event.navigationType !== 'traverse' || !event.userInitiated) return;
  if (event.cancelable) event.preventDefault();
  takers.at(-1)?.();
}

/** While something covers the page, the browser's back button means the newest cover and not the page below. */
export function takeBackButton(onBack: () => void): Unsubscribe {
  if (!takers.length) window.navigation?.addEventListener('navigate', turnBack);
  takers.push(onBack);
  return () => {
    const place = takers.lastIndexOf(onBack);
    if (place >= 0) takers.splice(place, 1);
    if (!takers.length) window.navigation?.removeEventListener('navigate', turnBack);
  };
}
