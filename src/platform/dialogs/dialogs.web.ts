/*
 * Gives each alert to a queue as a piece of work that settles when the alert ends.
 */
import { createQueue } from '../queue';
import { showAlert } from './alert';
import { inFront } from './inFront';
import { showToast } from './toast';
import type { Dialogs } from './types';

const inTurn = createQueue();

export const dialogs: Dialogs = {
  alert(title, message = '', buttons = [{ text: 'OK' }], { cancelable: isCancelable = false } = {}) {
    const aborter = new AbortController();
    void inTurn(() => showAlert({ title, message, buttons, isCancelable }, aborter.signal));
    // Works at either stage: an open alert closes, and a waiting one resolves undrawn when its
    // turn comes.
    return () => aborter.abort();
  },
  toast: inFront(showToast),
};
