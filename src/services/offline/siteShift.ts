import type { Translate, TranslationKey } from '@/languages';

/**
 * The column `site_shift` joins its parts with colons. A colon that belongs to a name or to the service's message is
 * stored as this sign, which looks the same, so that every part can be read back.
 */
const COLON_WITHIN = '\u2236';
const DEFAULT_REASON = 'Something went wrong please try again!';

export interface Refusal {
  /** The service's words, or the key of ours: the language can be another one when it's read. */
  message: string;
  /** A result type of the service; empty when it gave none. */
  type: string;
}

interface SiteShift extends Refusal {
  siteName: string;
  shiftName: string;
}

/** The service's words are no key, and stay as they are. */
export const refusalWords = ({ message }: Refusal, translate: Translate) =>
  translate(message as TranslationKey);

const join = (parts: string[]) => parts.map((part) => part.replaceAll(':', COLON_WITHIN)).join(':');

/** What a stored capture keeps of its site, its shift and, once it is refused, the reason. */
export const joinSiteShift = (siteName: string, shiftName: string, refusal?: Refusal): string =>
  join([siteName, shiftName, ...(refusal ? [refusal.message.trim() || DEFAULT_REASON, refusal.type] : [])]);

export function readSiteShift(stored: string): SiteShift {
  const parts = stored.split(':').map((part) => part.replaceAll(COLON_WITHIN, ':'));
  const [siteName = '', shiftName = '', message = '', type = ''] = parts;
  return { siteName, shiftName, message: message || DEFAULT_REASON, type };
}

/** A waiting capture's text with the reason of its refusal. */
export function withRefusal(stored: string, refusal: Refusal): string {
  const [siteName = '', ...shiftName] = stored.split(':');
  return joinSiteShift(siteName, shiftName.join(':'), refusal);
}
