import type { Unsubscribe } from './types';

const takers: (() => void)[] = [];
const tellNewest = () => takers.at(-1)?.();

function turnBack(event: NavigateEvent) {
  // The app's own navigation isn't a press on the back button.
  if (event.navigationType !== 'traverse' || !event.userInitiated) return;
  if (!event.cancelable) return tellNewest();
  event.preventDefault();
  // Waits until the browser has dropped this step: a step that the listener takes now would be counted from where this
  // one led.
  setTimeout(tellNewest);
}

function listen(): Unsubscribe {
  const { navigation } = window;
  if (navigation) {
    navigation.addEventListener('navigate', turnBack);
    return () => navigation.removeEventListener('navigate', turnBack);
  }
  // An older browser can't be kept from going back. There the page below closes with its cover.
  window.addEventListener('popstate', tellNewest);
  return () => window.removeEventListener('popstate', tellNewest);
}

let stopListening: Unsubscribe | undefined;

/** Makes the browser's back button close the newest cover instead of leaving the page below. */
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
