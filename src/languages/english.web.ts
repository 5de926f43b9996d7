import messages from './messages/en_IN';
import { textsByPath, type Texts } from './texts';

/** What the app's first code says: the build finds these texts (scripts/firstTexts.mjs). */
declare const firstTexts: Record<string, string>;

// eslint-disable-next-line @typescript-eslint/no-require-imports -- only code under development has the table at once
const first = __DEV__ ? textsByPath(require('./tables/en_IN').default) : Object.entries(firstTexts);

const texts = new Map([...first, ...textsByPath(messages)]);

export const english: Texts = texts;

async function addTable() {
  const { default: table } = await import('./tables/en_IN');
  for (const [path, text] of textsByPath(table)) texts.set(path, text);
}

let adding: Promise<void> | undefined;

/** Brings the texts of every other screen. After a failure the next call tries again. */
export function loadEnglish(): Promise<void> {
  adding ??= addTable().catch((error) => {
    adding = undefined;
    throw error;
  });
  return adding;
}

const drawing = 100; // in ms, of the first screen
const loadUnasked = () => void loadEnglish().catch(() => undefined);
window.addEventListener('firstScreen', () => setTimeout(loadUnasked, drawing), { once: true });
