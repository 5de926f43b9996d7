import type { registerRootComponent as Register } from 'expo';
import { showClosingPage } from './closingPage';
import { pressBySpaceKey } from './spaceKey';
import type { AppControl, AppState } from './types';

// The package's main file brings its layer for native modules along: 7 KB of the first load that a browser never uses.
// eslint-disable-next-line @typescript-eslint/no-require-imports -- the file alone has no types
const registerRootComponent: typeof Register = require('expo/src/launch/registerRootComponent').default;

const backListeners: (() => boolean)[] = [];

// Listens to "keyup", as an open modal does: the modal then handles the key first and stops the event.
window.addEventListener('keyup', (event) => {
  if (event.key !== 'Escape' || event.defaultPrevented || event.isComposing) return;
  [...backListeners].reverse().some((listener) => listener());
});

// Runs before an open modal can stop the event.
window.addEventListener('keydown', pressBySpaceKey, true);

const state = (): AppState => (document.visibilityState === 'visible' ? 'active' : 'background');

export const appControl: AppControl = {
  register: (_name, root) => registerRootComponent(root),
  /** The start page may draw a picture of its own until the app is there. */
  hideSplashPicture: () => document.getElementById('splash')?.remove(),
  /** The built page and the database listen. */
  tellFirstScreen: () => void window.dispatchEvent(new Event('firstScreen')),
  exit: showClosingPage,
  restart: () => window.location.reload(),
  state,
  onStateChange(listener) {
    const tell = () => listener(state());
    document.addEventListener('visibilitychange', tell);
    return () => document.removeEventListener('visibilitychange', tell);
  },
  onBackPress(listener) {
    backListeners.push(listener);
    return () => {
      const index = backListeners.lastIndexOf(listener);
      if (index >= 0) backListeners.splice(index, 1);
    };
  },
};
