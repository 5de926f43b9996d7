import dayjs, { type ConfigType } from 'dayjs';
import customParseFormat from 'dayjs/plugin/customParseFormat';
import { dateLocales } from './catalogue';
import { redrawTexts } from './language';

dayjs.extend(customParseFormat);

let wanted = 'en';

const localeNames: ReadonlyMap<string, string> = new Map([
  ['zh_Hans_CN', 'zh-cn'],
  ['zh_Hant_TW', 'zh-tw'],
]);

/** The library's Arabic calls the hour after noon a morning one, and its Tamil has no short months. */
const corrections: Record<string, object> = {
  ar: { meridiem: (hour: number) => (hour < 12 ? 'ص' : 'م') },
  ta: { monthsShort: 'ஜன._பிப்._மார்._ஏப்._மே_ஜூன்_ஜூலை_ஆக._செப்._அக்._நவ._டிச.'.split('_') },
};

/** Dates speak the language of this code from now on; weeks start on Sunday in every language. An unknown code changes nothing. */
export async function setBaseLocale(code: string) {
  const name = localeNames.get(code) ?? code.split('_')[0];
  const load = dateLocales.get(name);
  if (!load && name !== 'en') return;
  wanted = name;
  try {
    await load?.();
  } catch {
    return; // the next call tries again
  }
  if (wanted !== name || dayjs.locale() === name) return;
  dayjs.locale(name, { ...dayjs.Ls[name], ...corrections[name], weekStart: 0 });
  redrawTexts();
}

/** For what is sent or stored: the same in every language. */
export const formatPlain = (date: ConfigType, pattern: string) => dayjs(date).locale('en').format(pattern);
