import { useSyncExternalStore } from 'react';
import { setPlatformWords } from '@/platform/words';
import { tables } from './catalogue';
import type { LanguageTable, MessageTable, PlaceholderValues, TranslationKey } from './keys';
import { english as englishTexts } from './english';
import messages from './messages/en_IN';
import { setPageLanguage } from './pageLanguage';
import { fillPlaceholders, textsByPath, type Texts } from './texts';

export type Translate = (key: TranslationKey, values?: PlaceholderValues) => string;

interface Language {
  texts: Texts;
  messages: MessageTable;
}

const toLanguage = (table: LanguageTable, messages: MessageTable): Language => ({
  texts: textsByPath({ ...table, ...messages }),
  messages,
});

const english: Language = { texts: englishTexts, messages };

const lookUp = (path: string, texts: Texts, values?: PlaceholderValues) => {
  const text = texts.get(path) || english.texts.get(path);
  return text ? fillPlaceholders(text, values) : path;
};

let { texts } = english;
let code = 'en_IN';
let translate: Translate = (key, values) => lookUp(key, texts, values);
const loaded = new Map<string, Language>();
const screens = new Set<() => void>();

/** Draws every text on screen again. */
export function redrawTexts() {
  translate = (key, values) => lookUp(key, texts, values);
  screens.forEach((redraw) => redraw());
}

function show(next: Language) {
  if (next.texts === texts) return;
  texts = next.texts;
  setPlatformWords(next.messages.messages.platform);
  setPageLanguage(next === english ? 'en_IN' : code);
  redrawTexts();
}

/** The text of a key in the current language. Inside a component take `useTranslate`, which follows a change of language. */
export const setKeyTranslate: Translate = (key, values) => lookUp(key, texts, values);

/** Keeps numbers and Latin names in their order inside an Arabic text. */
export const isolate = (value: string) => (code === 'ar_AE' ? `\u2068${value}\u2069` : value);

export const setLocaleString = (key: TranslationKey) => setKeyTranslate(key);

function subscribe(redraw: () => void) {
  screens.add(redraw);
  return () => screens.delete(redraw);
}

/** The lookup, for a component: it's drawn again when the language changes. */
export const useTranslate = () => useSyncExternalStore(subscribe, () => translate);

/**
 * Makes a language the current one, as soon as its table is there; a code without a table shows English.
 * A table that can't be loaded now leaves the texts as they are, and the next call tries again.
 */
export async function setBaseLanguage(next: string) {
  code = next;
  const load = tables.get(next);
  if (load && !loaded.has(next)) {
    try {
      const { default: table, messages } = await load();
      loaded.set(next, toLanguage(table, messages));
    } catch {
      return;
    }
  }
  if (code === next) show(loaded.get(next) ?? english);
}
