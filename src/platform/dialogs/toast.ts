/*
 * Draws a passing message as a bubble near the lower edge of the page and hands it to one notice
 * region that all toasts share.
 */
import { createNoticeRegion, raise } from '../browserNotice';
import { cssFont } from '../letters';

/**
 * Without pointer events, a tap on the bubble reaches what lies below it.
 */
const look = `
  position: fixed; inset: auto auto 72px 50%; transform: translateX(-50%); z-index: 10000; box-sizing: border-box;
  margin: 0; border: 0; width: max-content; max-width: min(328px, 100% - 32px); padding: 12px 20px; border-radius: 24px; background: #050F24;
  color: #fff; font: ${cssFont('regular', '14px/20px')}; text-align: center; pointer-events: none;
  box-shadow: 0 0 0 2px #fff, 0 4px 16px 2px rgba(5, 15, 36, 0.5);`;

const show = createNoticeRegion(3000);

export function showToast(message: string) {
  const bubble = document.createElement('div');
  bubble.style.cssText = look;
  bubble.textContent = message;
  // A manual popover stays open when the person taps elsewhere.
  bubble.popover = 'manual';
  show(bubble);
  raise(bubble);
}
