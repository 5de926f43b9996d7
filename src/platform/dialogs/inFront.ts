import { appControl } from '../app';

/** Shows a passing message once the app is in front: whoever has put the phone away would miss it. */
export const inFront = (show: (message: string) => void) => (message: string) => {
  if (appControl.state() === 'active') return show(message);
  const stopListening = appControl.onStateChange((state) => {
    if (state !== 'active') return;
    stopListening();
    show(message);
  });
};
