import { linkScheme } from '../config/build';

/** The app's own link in a page's message {"type": "redirect", "url": …}, or null for any other message. */
export function redirectIn(data: string): string | null {
  try {
    const message: unknown = JSON.parse(data);
    const { type, url } = Object(message) as { type?: unknown; url?: unknown };
    return type === 'redirect' && typeof url === 'string' && url.startsWith(`${linkScheme}:`) ? url : null;
  } catch {
    return null;
  }
}
