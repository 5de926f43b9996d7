import { disturbances } from './steps';

export interface Step {
  what: string;
  /** Seconds until the next. */
  wait: number;
}

const usualWait = 8;

/** A day as it is told: "press the button, take the picture (0.1 s), sign out". */
export const tell = (day: readonly Step[]) =>
  day.map(({ what, wait }) => (wait === usualWait ? what : `${what} (${wait} s)`)).join(', ');

export const read = (text: string): Step[] =>
  text.trim().split(/,\s+/).map((part) => {
    const [, what = '', wait] = /^(.*?)(?: \(([\d.]+) s\))?$/.exec(part)!;
    return { what, wait: Number(wait ?? usualWait) };
  });

function randomOf(seed: number) {
  let state = seed * 2654435761;
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32;
  };
  const pick = <Value>(values: readonly Value[]) => values[Math.floor(next() * values.length)]!;
  return { next, pick };
}

const waits = [0.05, 0.3, 1, 3, 8, 20, 130];
const ways = ['open attendance', 'open attendance', 'open dashboard', 'for others'];
const crews = [['Asha'], ['Karan'], ['Ravi'], ['Asha', 'Karan'], ['Asha', 'Ravi']];

/** People start and end shifts, and things get in between. A day has only a few kinds of them, but those often. */
export function randomDay(seed: number): Step[] {
  const { next, pick } = randomOf(seed);
  const kinds = Array.from({ length: pick([2, 3, 4]) }, () => pick(disturbances));
  const crew = pick(crews);
  const way = pick(ways);
  /** The network is often away for most of a day. */
  const isOffline = next() < 0.5;
  if (isOffline) kinds.push(disturbances[0]!);
  const day: Step[] = [];
  const add = (what: string, wait: number) => day.push({ what, wait: Number((wait * (0.5 + next())).toPrecision(2)) });
  const disturb = () => {
    while (next() < 0.35) add(pick(Object.keys(pick(kinds))), pick(waits));
  };
  const mark = () => {
    add('press the button', pick([0.3, 1, 3]));
    disturb();
    add('take the picture', pick(waits));
  };

  add(`sign in ${pick(crew)}`, 5);
  for (let turn = 0; turn < 4; turn += 1) {
    disturb();
    add(way === 'for others' || (way === 'open dashboard' && next() < 0.5) ? 'open dashboard' : 'open attendance', pick([3, 6]));
    if (way === 'for others') add('turn to others', 1);
    disturb();
    if (isOffline && next() < 0.7) add('network off', 0.3);
    mark();
    disturb();
    if (next() < 0.2) mark();
    if (crew.length > 1 && next() < 0.5) add('sign out', 3);
    add(`sign in ${pick(crew)}`, 5);
    add(pick(['3 minutes pass', '3 minutes pass', '1 hour passes', '9 hours pass', '14 hours pass']), pick([1, 3]));
  }
  return day;
}
