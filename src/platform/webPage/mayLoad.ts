import { links } from '../links';

/** Asks about web addresses only; any other is handed to the system, whether or not an app there takes it. */
export function mayLoad(url: string, shouldLoad: (url: string) => boolean = () => true): boolean {
  if (/^(https?|about|blob|data):/i.test(url)) return shouldLoad(url);
  links.open(url).catch(() => undefined);
  return false;
}
