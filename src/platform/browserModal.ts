import { takeBackButton } from './browserBack';
import { raise } from './browserNotice';
import { tapGuard } from './tapGuard';

/** Draws an element over the page that nothing but `close` takes away, and keeps keys and the focus inside it. */
export function openModal(dialog: HTMLDialogElement, onDismiss?: () => void) {
  let isOpen = true;
  dialog.addEventListener('keydown', (event) => {
    event.stopPropagation();
    if (event.key === 'Escape') event.preventDefault();
  });
  // React Native's modals in a browser close at "keyup": one below must not hear of the same key.
  // Any other key goes on: its buttons count a press by the enter key at the document's "keyup".
  dialog.addEventListener('keyup', (event) => {
    if (event.key !== 'Escape') return;
    event.stopPropagation();
    onDismiss?.();
  });
  // A phone's back gesture closes a dialog even when it isn't meant to.
  dialog.addEventListener('close', () => {
    if (isOpen) onDismiss?.();
    if (isOpen) dialog.showModal();
  });
  const leaveBackButton = takeBackButton(() => onDismiss?.());
  document.body.append(dialog);
  dialog.showModal();
  document.querySelectorAll<HTMLElement>('[popover]').forEach(raise); // what is being said stays readable
  tapGuard.start();
  return function close() {
    isOpen = false;
    leaveBackButton();
    dialog.close();
    dialog.remove();
    tapGuard.start();
  };
}
