/*
 * Compares the texts of every language with the English ones by path. The first test looks at
 * keys, their order, settled wording, placeholders, blanks at the ends and pairs of texts that
 * must differ or agree. The second looks for English texts that no language with another script
 * has translated. Both gather what they find in a list and compare it with an empty one, so a
 * single run names all faults.
 */
import { createHash } from 'node:crypto';
import { tables } from './catalogue';
import givenTexts from './givenTexts.json';
import messages from './messages/en_IN';
import en_IN from './tables/en_IN';
import { textsByPath, type Texts } from './texts';

const english = textsByPath(en_IN);
const englishMessages = textsByPath(messages);

/** Two signs for each text of a group, in the order of its keys; "--" where the words are free. */
const sums: Partial<Record<string, Record<string, string>>> = givenTexts;
/**
 * Two base64 signs carry 12 bits, so a changed text still matches by chance about once in 4096
 * times. Base64 has no hyphen, so no sum can be mistaken for "--".
 */
const sumOf = (text: string) => createHash('md5').update(text).digest('base64').slice(0, 2);

const groupOf = (key: string) => key.split('.')[1]!;

/** The keys whose words the firm has settled, with what its text must sum up to. */
function givenSums(code: string) {
  const found = new Map<string, string>();
  const places = new Map<string, number>();
  for (const key of english.keys()) {
    const group = groupOf(key);
    const place = places.get(group) ?? 0;
    places.set(group, place + 2);
    // The third key of a group reads signs 4 and 5. Free keys take up their two signs as well, so
    // a key put in the middle of a group shifts every pair after it. Past the end of the line
    // slice gives '', which is not "--" and equals no sum, so the key is reported.
    const sum = sums[code]?.[group]?.slice(place, place + 2) ?? '--';
    if (sum !== '--') found.set(key, sum);
  }
  return found;
}

/** What to do about a settled text that reads otherwise. */
function wayOut(code: string, key: string, texts: Texts, given: ReadonlyMap<string, string>) {
  const keys = [...english.keys()].filter((other) => groupOf(other) === groupOf(key));
  // The line is built from the texts as they read now, so pasting it settles every changed text of
  // the group, not only the one reported.
  const line = keys.map((other) => (given.has(other) ? sumOf(texts.get(other) ?? '') : '--')).join('');
  return `has words that the firm has settled: put them back. If the firm itself has changed them, ${groupOf(key)} of ${code} in givenTexts.json becomes ${line}`;
}

/**
 * Sorting lets a translation put its placeholders in another order.
 */
const placeholders = (text: string) => (text.match(/{{\w+}}|\[x\]|_x_/g) ?? []).sort().join(' ');
const endBlanks = (text: string) => [/^\s/, /\s$/].map((blank) => blank.test(text)).join();

/** These name two tabs that stand side by side. */
const different = [
  ['attendance_logs.weekly.weekly', 'attendance_logs.weekly.monthly'],
  ['shifts.weekly', 'shifts.monthly'],
];

const equal = [
  ['incorrect_otp_solution', 'no_otp_solution'],
  ['could_not_sync_logs_solution', 'facing_network_issue_solution'],
  ['troubleshoot_to_do_sol', 'shift_selection_not_reflecting_sol'],
  ['not_able_to_see_holidays_solution', 'contact_hr_supervisor'],
  ['site_not_assigned_solution', 'could_not_mark_tavrel_location_solution'],
];

const loadAll = async () => [
  { code: 'en_IN', texts: english, own: englishMessages },
  ...(await Promise.all(
    Array.from(tables, async ([code, load]) => {
      const { default: table, messages: own } = await load();
      return { code, texts: textsByPath(table), own: textsByPath(own) };
    }),
  )),
];

test('every language fits the English table, and keeps the texts that are given', async () => {
  const faults: string[] = [];
  for (const { code, texts, own } of await loadAll()) {
    const expectThat = (isRight: boolean, ...fault: string[]) => isRight || faults.push([code, ...fault].join(' '));
    const given = givenSums(code);
    const inSameOrder = (some: Texts, others: Texts) => [...some.keys()].join('\n') === [...others.keys()].join('\n');

    expectThat(inSameOrder(texts, english), 'has other keys or another order');
    expectThat(inSameOrder(own, englishMessages), 'has other messages or another order');
    for (const [key, sum] of given) expectThat(sumOf(texts.get(key) ?? '') === sum, key, wayOut(code, key, texts, given));
    for (const [key, text] of [...texts, ...own]) {
      // An empty text passes here, and settled wording is held to its sum alone.
      if (!text || given.has(key)) continue;
      const model = english.get(key) ?? englishMessages.get(key) ?? '';
      expectThat(placeholders(text) === placeholders(model), key, 'has other placeholders');
      // Where a screen joins texts, it brings a blank of its own.
      expectThat(text === text.trim() || endBlanks(text) === endBlanks(model), key, 'has a stray blank at an end');
    }
    for (const [one, other] of different)
      expectThat(texts.get(`fendra_app.${one}`) !== texts.get(`fendra_app.${other}`), `${one} and ${other} are equal`);
    for (const [one, other] of equal) {
      const [text, twin] = [one, other].map((leaf) => texts.get(`fendra_app.helpAndSupport.${leaf}`));
      expectThat(text === twin, `${one} and ${other} differ`);
    }
  }
  expect(faults).toEqual([]);
});

test('no text stays English where others have a script of their own', async () => {
  const others = (await loadAll()).filter(({ code }) => !/^(en|id|ms)_/.test(code));
  // One language that has its own words for a key is enough to clear it; an empty or absent text
  // does not count as a translation.
  const isEnglish = ([key, text]: [string, string]) =>
    others.every(({ texts, own }) => [text, '', undefined].includes(texts.get(key) ?? own.get(key)));
  const untranslated = [...english, ...englishMessages].filter(isEnglish).map(([key]) => key);
  expect(untranslated).toEqual([]);
});
