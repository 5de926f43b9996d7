import type { Page } from '@playwright/test';
import type { Sandbox } from './journey';

const services = ['tavrel', 'emp', 'cust', 'mgmt', 'payroll', 'insurance', 'identity', 'comms', 'config', 'upskill', 'platform', 'ess', 'desk', 'files'];

/** From now on no service says anything; who is signed in, and whether there is a network, is still answered. */
export const silence = ({ control }: Sandbox) =>
  services.forEach((service) => control.addFault({ path: `/${service}/*`, lose: 'request', isSilent: true, times: 'always' }));

/** Lets the app lose its patience so many times sooner. */
export const hurry = (page: Page, times: number) =>
  page.addInitScript((factor) => {
    const shorten = (time = 0) => (time >= 3000 ? time / factor : time);
    const { set } = Object.getOwnPropertyDescriptor(XMLHttpRequest.prototype, 'timeout')!;
    Object.defineProperty(XMLHttpRequest.prototype, 'timeout', {
      set(time: number) {
        set!.call(this, shorten(time));
      },
    });
    const wait = window.setTimeout;
    window.setTimeout = ((work: () => void, time?: number) => wait(work, shorten(time))) as typeof setTimeout;
  }, times);
