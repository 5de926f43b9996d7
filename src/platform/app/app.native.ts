import { registerRootComponent, reloadAppAsync } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { AppRegistry, AppState, BackHandler, type AppStateStatus } from 'react-native';
import type { AppControl, AppState as State } from './types';

const stateOf = (status: AppStateStatus | null): State =>
  status === 'active' || status === 'inactive' ? status : 'background';

/** In ms. The app is also told that it is in front when a system dialog above it closes: nobody has come back then. */
const settlingTime = 1000;

let hasExited = false;

/** Android only puts the app away and keeps it as it stands: whoever comes back starts anew. */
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
  keepForOffline: () => undefined,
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
