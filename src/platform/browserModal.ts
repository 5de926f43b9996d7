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
  // Stops Escape at "keyup", at which React Native's own modals close: one below would close too. Other keys go on,
  // since buttons need "keyup" to notice the enter key.
  dialog.addEventListener('keyup', (event) => {
    if (event.key !== 'Escape') return;
    event.stopPropagation();
    onDismiss?.();
  });
  // A phone's back gesture closes a browser's dialog in any case, so it's opened again if it has to stay.
  dialog.addEventListener('close', () => {
    if (isOpen) onDismiss?.();
    if (isOpen) dialog.showModal();
  });
  const leaveBackButton = takeBackButton(() => onDismiss?.());
  document.body.append(dialog);
  dialog.showModal();
  document.querySelectorAll<HTMLElement>('[popover]').forEach(raise); // keeps open notices above the dialog
  tapGuard.start();
  return function close() {
    isOpen = false;
    leaveBackButton();
    dialog.close();
    dialog.remove();
    tapGuard.start();
  };
}
