import type { InitialState } from '@react-navigation/native';
import { callNotificationCount } from '@/features/notifications';
import { tapGuard } from '@/platform/tapGuard';
import { setHomePageLoader, setStatusBarColor } from '@/services/user';
import { session } from '@/session';
import { store } from '@/store';
import { selectEmployeeId, selectOrgId } from '@/store/selectors';
import { routeOf } from './routes';
import { statusBarOf } from './statusBarRule';

/** Routes before the sign-in, where nothing of the person is loaded. */
const outside = ['Splash', 'WebPage'];

let previous: string | undefined;

function colourStatusBar(route: string): void {
  const target = statusBarOf(route);
  if (target && target[0] !== store.getState().user.statusBarColor[0])
    store.dispatch(setStatusBarColor({ color: target }));
}

/** The names of what is open, from the root to the page on show. */
function openRoutes(state: InitialState | undefined): string[] {
  const open = state?.routes[state.index ?? state.routes.length - 1];
  return open ? [open.name, ...openRoutes(open.state)] : [];
}

/**
 * Runs after each change of route: colours the status bar, counts the notifications, and marks the home page for a
 * reload.
 */
export function followRoute(navigation: InitialState | undefined): void {
  const [route = '', stack] = openRoutes(navigation).reverse();
  if (route !== previous) {
    tapGuard.start();
    colourStatusBar(route);
  }
  previous = route;
  if (session.get().phase !== 'signedIn' || outside.includes(route)) return;
  const state = store.getState();
  void callNotificationCount(selectOrgId(state) ?? '', selectEmployeeId(state) ?? '', store.dispatch);
  if (stack === 'Home' && routeOf(route)?.reloadsHome) store.dispatch(setHomePageLoader({ isLoading: true }));
}
