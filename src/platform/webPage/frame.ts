import type { Unsubscribe } from '../types';

/**
 * Keeps pages from taking the app's place in the tab. "allow-same-origin" lets each keep its own sign-in.
 */
const sandbox = [
  'allow-scripts', 'allow-same-origin', 'allow-forms', 'allow-modals', 'allow-downloads', 'allow-popups',
  'allow-popups-to-escape-sandbox',
].join(' ');

/** What a frame is allowed, by the origin of its page. */
export const frameRights = (origin: string) => ({
  sandbox: origin === window.location.origin ? undefined : sandbox,
  allow: 'camera; microphone; geolocation; autoplay; fullscreen',
});

/** Passes on what the page in a frame posts. */
export function hearFrame(
  frame: () => HTMLIFrameElement | null,
  onMessage: (data: string, origin: string) => void,
): Unsubscribe {
  const hear = ({ source, data, origin }: MessageEvent<unknown>) => {
    if (source && source === frame()?.contentWindow) onMessage(typeof data === 'string' ? data : JSON.stringify(data), origin);
  };
  window.addEventListener('message', hear);
  return () => window.removeEventListener('message', hear);
}
