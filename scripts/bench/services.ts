import { phone } from '../../e2e/phone';
import { startSandbox } from '../../sandbox';
import { dayOf, timeOn } from '../../sandbox/organisation/days';

process.env.TZ = phone.timezoneId;

/** From the machine's time to ten o'clock, when the day shift can be started. */
export const clockAhead = timeOn(dayOf(Date.now()), 10) - Date.now();

export const startServices = (appFolder: string) =>
  startSandbox({ port: 0, appFolder, now: new Date(Date.now() + clockAhead) });
