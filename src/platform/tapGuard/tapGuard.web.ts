import { moment } from './moment';
import type { TapGuard } from './types';

/** Nothing below the topmost dialog can be reached, so the shield lies in it. */
const topmost = () => Array.from(document.querySelectorAll('dialog[open]')).at(-1) ?? document.body;

export const tapGuard: TapGuard = {
  start() {
    const shield = document.createElement('div');
    shield.style.cssText = 'position: fixed; inset: 0; z-index: 2147483647;';
    topmost().append(shield);
    setTimeout(() => shield.remove(), moment);
  },
  holder: {},
};
