// One clock for the phone and the services: it stands still while code runs, and leaps from wait to wait.
import promises from 'node:timers/promises';

type Work = (...given: unknown[]) => void;

interface Wait {
  until: number;
  /** How often a timer comes again, in milliseconds. */
  every?: number;
  /** The app's own timers rest while the phone lies in a pocket; the rest of the world goes on. */
  isOfApp: boolean;
  work: Work;
}

const waits = new Map<number, Wait>();
const nextTurn = setImmediate;
let time = 0;
let count = 0;

function add(work: Work, wait: number, isOfApp: boolean, repeats = false) {
  const every = Math.max(1, Number(wait) || 0);
  waits.set(++count, { until: time + every, every: repeats ? every : undefined, isOfApp, work });
  return count;
}

/** A wait of the world around the app. */
export const pause = (milliseconds = 0) => new Promise<void>((resolve) => add(() => resolve(), milliseconds, false));

function endedAfter(milliseconds: number) {
  const control = new AbortController();
  void pause(milliseconds).then(() => control.abort());
  return control.signal;
}

/** From now on, all that waits in this process waits for this clock. */
export function startTime(at: string) {
  waits.clear();
  time = Date.parse(at);
  const timer = (repeats: boolean) => (work: Work, wait = 0, ...given: unknown[]) => add(() => work(...given), wait, true, repeats);
  const clear = (id: number) => void waits.delete(id);
  Object.assign(globalThis, { setTimeout: timer(false), setInterval: timer(true), clearTimeout: clear, clearInterval: clear });
  Object.assign(promises, { setTimeout: pause });
  Object.assign(AbortSignal, { timeout: endedAfter });
  Date.now = () => time;
  performance.now = () => time - Date.parse(at);
}

/** An app that has ended leaves no timers. */
export const dropAppTimers = () => waits.forEach(({ isOfApp }, id) => isOfApp && waits.delete(id));

function nextWait(end: number, isAsleep: boolean) {
  let next: [id: number, wait: Wait] | undefined;
  for (const entry of waits) {
    const { until, isOfApp } = entry[1];
    if (until <= end && !(isAsleep && isOfApp) && (!next || until < next[1].until)) next = entry;
  }
  return next;
}

export async function pass(milliseconds: number, isAsleep = false) {
  const end = time + milliseconds;
  for (;;) {
    await new Promise((resolve) => nextTurn(resolve)); // whatever waits for no time comes to its end
    const next = nextWait(end, isAsleep);
    if (!next) break;
    const [id, { until, every, work, ...wait }] = next;
    time = Math.max(time, until);
    waits.delete(id);
    if (every) waits.set(id, { ...wait, work, every, until: time + every });
    work();
  }
  time = end;
}
