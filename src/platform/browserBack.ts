import type { Unsubscribe } from './types';

const takers: (() => void)[] = [];
const tellNewest = () => takers.at(-1)?.();

function turnBack(event: NavigateEvent) {
  // The app's own steps go on as they are.
  if (event.navigationType !== 'traverse' || !event.userInitiated) return;
  if (!event.cancelable) return tellNewest();
  event.preventDefault();
  // The browser counts a step that the taker goes back from where this one led, until it has given it up.
  setTimeout(tellNewest);
}

function listen(): Unsubscribe {
  const { navigation } = window;
  if (navigation) {
    navigation.addEventListener('navigate', turnBack);
    return () => navigation.removeEventListener('navigate', turnBack);
  }
  // An older browser can't be kept from going back: there the cover goes with its page.
  window.addEventListener('popstate', tellNewest);
  return () => window.removeEventListener('popstate', tellNewest);
}

let stopListening: Unsubscribe | undefined;

/** While something covers the page, the browser's back button means the newest cover and not the page below. */
export function takeBackButton(onBack: () => void): Unsubscribe {
  stopListening ??= listen();
  takers.push(onBack);
  return () => {
    const place = takers.lastIndexOf(onBack);
    if (place >= 0) takers.splice(place, 1);
    if (takers.length) return;
    stopListening?.();
    stopListening = undefined;
  };
}
