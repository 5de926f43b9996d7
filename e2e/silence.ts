import type { Page } from '@playwright/test';
import type { Sandbox } from './journey';

const services = 'tavrel emp cust mgmt payroll insurance identity comms config upskill platform ess desk files'.split(' ');

/** From now on no service says anything but who is signed in, and that there is a network. */
export const silence = ({ control }: Sandbox) =>
  services.forEach((service) => control.addFault({ path: `/${service}/*`, lose: 'request', isSilent: true, times: 'always' }));

/** Makes the app lose its patience twenty times sooner. */
export const hurry = (page: Page) =>
  page.addInitScript(() => {
    const shorten = (time = 0) => (time >= 5000 ? time / 20 : time);
    const { set } = Object.getOwnPropertyDescriptor(XMLHttpRequest.prototype, 'timeout')!;
    Object.defineProperty(XMLHttpRequest.prototype, 'timeout', {
      set(time: number) {
        set!.call(this, shorten(time));
      },
    });
    const wait = window.setTimeout;
    window.setTimeout = ((work: () => void, time?: number) => wait(work, shorten(time))) as typeof setTimeout;
  });
