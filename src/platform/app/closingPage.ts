/*
 * Covers the page with a dialog built without React, holding a title and one button. It goes
 * through `openModal` without a dismiss handler, so Escape does nothing and the button is the way
 * on.
 */
import { registration } from '../config/build';
import { openModal } from '../browserModal';
import { cssFont } from '../letters';
import { platformWords } from '../words';

/**
 * `max-height: none` lifts the limit that a browser's own styles put on a dialog, so that it fills
 * the height.
 */
const page = `
  position: fixed; inset: 0; width: 100%; height: 100%; max-width: 430px; max-height: none; margin: 0 auto; border: 0;
  box-sizing: border-box; padding: 24px; background: #fff; color: #050F24;
  display: flex; flex-direction: column; align-items: center; justify-content: center; gap: 24px; text-align: center;`;
const action = `
  min-height: 48px; padding: 0 24px; border: 0; border-radius: 8px; background: #0059B2; color: #fff;
  font: ${cssFont('semiBold', '16px')}; cursor: pointer;`;

/** Shows that the app has ended, since a page can't close its own tab. */
export function showClosingPage() {
  const { isClosed, startAgain } = platformWords().closingPage;
  const dialog = document.createElement('dialog');
  dialog.style.cssText = page;
  const title = document.createElement('h1');
  // A function as the replacement keeps a "$" in the name as it is. In a plain string, "$&" would
  // insert the placeholder again.
  title.textContent = isClosed.replace('{{value}}', () => registration.displayName);
  title.style.cssText = `margin: 0; font: ${cssFont('bold', '20px')}`;
  const again = document.createElement('button');
  again.textContent = startAgain;
  again.style.cssText = action;
  // Loading the start address drops the whole page with its state, so the `close` that `openModal`
  // returns isn't needed.
  again.onclick = () => window.location.assign('/');
  dialog.append(title, again);
  openModal(dialog);
}
