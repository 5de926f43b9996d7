import type { PageState } from './types';

interface Listeners {
  onMessage(data: string): void;
  onNavigate(page: PageState): void;
  onScroll(offset: number): void;
  mayLoad(url: string): boolean;
}

type PageWindow = Window & { ReactNativeWebView?: { postMessage(data: unknown): void } };

/** The page in the frame when it has the app's own origin; a browser shuts every other one off. */
export function ownPage(frame: HTMLIFrameElement | null): PageWindow | null {
  try {
    return frame?.contentDocument ? (frame.contentWindow as PageWindow) : null;
  } catch {
    return null;
  }
}

export const pageState = (page: PageWindow): PageState => ({
  url: page.location.href,
  canGoBack: page.navigation?.canGoBack ?? false,
});

/** What the host answered with the page; 0 where the browser doesn't say. */
export const statusOf = (page: PageWindow) =>
  (page.performance.getEntriesByType('navigation')[0] as PerformanceNavigationTiming | undefined)?.responseStatus ?? 0;

export function runScript(page: PageWindow, script: string) {
  const element = page.document.createElement('script');
  element.textContent = script;
  page.document.head.append(element);
  element.remove();
}

/** Gives the page what a phone's web view gives it. Everything here ends with the page. */
export function connect(page: PageWindow, { onMessage, onNavigate, onScroll, mayLoad }: Listeners) {
  page.ReactNativeWebView = { postMessage: (data) => onMessage(String(data)) };
  page.addEventListener('scroll', () => onScroll(page.scrollY), { passive: true });
  page.navigation?.addEventListener('currententrychange', () => onNavigate(pageState(page)));
  page.navigation?.addEventListener('navigate', (event) => {
    if (event.cancelable && !event.hashChange && !mayLoad(event.destination.url)) event.preventDefault();
  });
}
