/*
 * Builds one alert from DOM elements inside a dialog element, and resolves a promise when it ends.
 * Once it is drawn, a button, a dismissal and the caller's signal all end it through `answer`,
 * which closes, resolves and then runs the button's work, if there is a button.
 */
import { openModal } from '../browserModal';
import { cssFont } from '../letters';
import { buttonColours, type Alert, type DialogButton } from './types';

const frame = `
  box-sizing: border-box; width: calc(100% - 48px); max-width: 312px; padding: 24px 24px 12px; border: 0;
  border-radius: 16px; background: #fff; color: #050F24; font: ${cssFont('regular', '14px/20px')};
  box-shadow: 0 0 0 100vmax rgba(0, 0, 0, .6); overflow-wrap: anywhere; white-space: pre-line;`;
const buttonRow = 'display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 4px; margin: 12px -12px 0 0;';
const buttonLook = `
  min-width: 64px; min-height: 48px; padding: 0 12px; border: 0; border-radius: 8px; background: none;
  font: ${cssFont('semiBold', '14px')}; cursor: pointer;`;

/**
 * `textContent` shows a title or message as it is written, so markup in it stays plain text.
 */
function element<Tag extends 'h2' | 'p' | 'div' | 'button'>(tag: Tag, style: string, text = '') {
  const made = document.createElement(tag);
  made.style.cssText = style;
  made.textContent = text;
  return made;
}

/**
 * Numbers the alerts so that their ids differ: the first heading is `alert-1-title`, the second
 * `alert-2-title`. The ARIA attributes find heading and message by these ids.
 */
let count = 0;

/** Settles once the person has answered, or nobody needs to any more. */
export const showAlert = ({ title, message, buttons, isCancelable }: Alert, signal: AbortSignal) =>
  new Promise<void>((resolve) => {
    // The signal may have been aborted before this call. Its event is then over, and the listener
    // at the end would never run.
    if (signal.aborted) return resolve();
    const id = `alert-${++count}`;
    const dialog = document.createElement('dialog');
    dialog.style.cssText = frame;
    dialog.setAttribute('role', 'alertdialog');
    dialog.setAttribute('aria-labelledby', `${id}-title`);
    dialog.setAttribute('aria-describedby', `${id}-message`);

    const heading = element('h2', `margin: 0 0 8px; font: ${cssFont('bold', '18px/24px')};`, title);
    heading.id = `${id}-title`;
    const text = element('p', 'margin: 0;', message);
    text.id = `${id}-message`;
    const row = element('div', buttonRow);
    dialog.append(heading, text, row);

    // Resolving comes before `onPress`, so a handler that throws can't leave the promise
    // unsettled.
    const answer = (button?: DialogButton) => {
      close();
      resolve();
      button?.onPress?.();
    };
    for (const button of buttons) {
      const drawn = element('button', `${buttonLook} color: ${buttonColours[button.style ?? 'default']}`, button.text);
      drawn.onclick = () => answer(button);
      row.append(drawn);
    }
    // Without a callback here, an alert that isn't cancelable has no dismissal to answer.
    const close = openModal(dialog, isCancelable ? answer : undefined);
    // The listener outlives the answer. `isConnected` makes a late abort do nothing once the
    // dialog is out of the page.
    signal.addEventListener('abort', () => dialog.isConnected && answer());
  });
