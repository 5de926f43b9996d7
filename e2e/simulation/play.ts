import { readCode } from '../native/start';
import type { Step } from './day';
import { Holder } from './holder';
import { findBreaches, type Breach } from './promise';
import { act } from './steps';
import { dropAppTimers, startTime } from './time';

/** On a phone nothing leads to the dashboard: here an address does. */
export const readApp = (bundle: string) =>
  readCode(bundle, (source) => source.replace(/prefixes: \[\],(\s+getPathFromState)/, "prefixes: ['dashboard://'],$1"));

/** Plays a day on a new phone. Gives what broke the promise, and the steps that the app offered. */
export async function play(code: ReturnType<typeof readApp>, day: readonly Step[], tell?: (line: string) => void): Promise<{ breaches: Breach[]; done: Step[] }> {
  startTime('2027-03-01T03:35:00Z');
  const holder = new Holder(code);
  await holder.startApp();
  await holder.wait(3000);
  const done: Step[] = [];
  for (const step of day) {
    if (!(await act(holder, step.what))) {
      tell?.(`(not offered: ${step.what})`);
      continue;
    }
    done.push(step);
    await holder.wait(step.wait * 1000);
    tell?.(`${new Date(Date.now()).toLocaleString('en-GB')} ${step.what}\n    ${holder.texts().join(' | ').replace(/\s+/g, ' ')}`);
  }
  const breaches = await findBreaches(holder);
  tell?.(holder.phone.control.received().markings.map(({ timestamp, empId, reply }) => `${timestamp} ${empId} ${reply.type}`).join('\n'));
  dropAppTimers();
  return { breaches, done };
}
