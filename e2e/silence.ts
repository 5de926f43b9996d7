import type { Page } from '@playwright/test';
import type { Sandbox } from './journey';

declare global {
  interface Window {
    isHurried?: boolean;
  }
}

const services = 'tavrel emp cust mgmt payroll insurance identity comms config upskill platform ess desk files'.split(' ');

/** From now on no service says anything but who is signed in, and that there is a network. */
export const silence = ({ control }: Sandbox) =>
  services.forEach((service) => control.addFault({ path: `/${service}/*`, lose: 'request', isSilent: true, times: 'always' }));

/** Runs in the page. */
function loseSooner() {
  const isKnown = 'isHurried' in window;
  window.isHurried = true;
  if (isKnown) return;
  const shorten = (time = 0) => (window.isHurried && time >= 5000 ? time / 20 : time);
  const { set } = Object.getOwnPropertyDescriptor(XMLHttpRequest.prototype, 'timeout')!;
  Object.defineProperty(XMLHttpRequest.prototype, 'timeout', {
    set(time: number) {
      set!.call(this, shorten(time));
    },
  });
  const wait = window.setTimeout;
  window.setTimeout = ((work: () => void, time?: number) => wait(work, shorten(time))) as typeof setTimeout;
}

/** Makes the app lose its patience twenty times sooner, on the next pages too. A busy machine may answer too late for it. */
export async function hurry(page: Page) {
  await page.addInitScript(loseSooner);
  await page.evaluate(loseSooner);
}

/** Gives the open page its patience back. */
export const calm = (page: Page) => page.evaluate(() => void (window.isHurried = false));
