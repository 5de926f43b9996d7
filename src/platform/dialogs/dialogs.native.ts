/*
 * Puts alerts into the shared queue that the host component draws from, and shows toasts through
 * Android's own.
 */
import { ToastAndroid } from 'react-native';
import { inFront } from './inFront';
import { openAlerts } from './openAlerts';
import type { Dialogs } from './types';

export const dialogs: Dialogs = {
  // Android's own can't be taken away again.
  alert(title, message = '', buttons = [{ text: 'OK' }], { cancelable: isCancelable = false } = {}) {
    // Removal compares by identity, so the same object goes to `add` and `remove`; an equal alert
    // beside it stays.
    const alert = { title, message, buttons, isCancelable };
    openAlerts.add(alert);
    return () => openAlerts.remove(alert);
  },
  toast: inFront((message) => ToastAndroid.show(message, ToastAndroid.SHORT)),
};
