import { registerRootComponent, reloadAppAsync } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { AppRegistry, AppState, BackHandler, type AppStateStatus } from 'react-native';
import type { AppControl, AppState as State } from './types';

const stateOf = (status: AppStateStatus | null): State =>
  status === 'active' || status === 'inactive' ? status : 'background';

/**
 * In ms. A closing system dialog also reports the app as in front, so a report this soon after the exit doesn't count
 * as coming back.
 */
const settlingTime = 1000;

let hasExited = false;

/** Android would only hide the app and keep its state. This makes it start anew the next time. */
function exit() {
  BackHandler.exitApp();
  if (hasExited) return;
  hasExited = true;
  const exitedAt = performance.now();
  const subscription = AppState.addEventListener('change', (status) => {
    if (status !== 'active' || performance.now() - exitedAt < settlingTime) return;
    subscription.remove();
    void reloadAppAsync();
  });
}

export const appControl: AppControl = {
  register(name, root) {
    AppRegistry.registerComponent(name, () => root);
    // The generated Android project starts the component that Expo registers as "main".
    registerRootComponent(root);
  },
  hideSplashPicture: () => SplashScreen.hide(),
  tellFirstScreen: () => undefined,
  exit,
  restart: () => void reloadAppAsync(),
  state: () => stateOf(AppState.currentState),
  onStateChange(listener) {
    const subscription = AppState.addEventListener('change', (status) => listener(stateOf(status)));
    return () => subscription.remove();
  },
  onBackPress(listener) {
    const subscription = BackHandler.addEventListener('hardwareBackPress', listener);
    return () => subscription.remove();
  },
};
