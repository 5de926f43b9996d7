import { links } from '../links';

const isWebAddress = (url: string) => /^(https?|about|blob|data):/i.test(url);

/** Of what may be followed, the page itself loads web addresses; any other is the system's, if an app there takes it. */
export function mayLoad(url: string, shouldLoad: (url: string) => boolean = () => true): boolean {
  if (!shouldLoad(url)) return false;
  if (isWebAddress(url)) return true;
  links.open(url).catch(() => undefined);
  return false;
}
