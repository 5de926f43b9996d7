import { links } from '../links';

const loadsInPage = (url: string) => /^(https?|about|blob|data):/i.test(url);

/**
 * Whether the page may load an address. Web addresses load inside it if its owner agrees; any other goes to the system.
 */
export function mayLoad(url: string, shouldLoad: (url: string) => boolean = () => true): boolean {
  if (!shouldLoad(url)) return false;
  if (loadsInPage(url)) return true;
  links.open(url).catch(() => undefined);
  return false;
}
