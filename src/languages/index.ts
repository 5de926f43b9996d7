/*
 * The one entrance to texts and dates in the person's language, with the way back to English.
 */
import { setBaseLocale } from './dates';
import { setBaseLanguage } from './language';

export { weekdayKeys } from './calendarKeys';
export { formatPlain, setBaseLocale } from './dates';
export { loadEnglish } from './english';
export type { PlaceholderValues, TranslationKey } from './keys';
export {
  isolate,
  setBaseLanguage,
  setKeyTranslate,
  setLocaleString,
  useTranslate,
  type Translate,
} from './language';

/** Back to English, for the next person who signs in. */
export function resetLanguage() {
  // Needs no import, so the texts are English before this returns; the dates follow just after.
  void setBaseLanguage('en_IN');
  void setBaseLocale('en_IN');
}
