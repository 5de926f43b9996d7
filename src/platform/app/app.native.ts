import { registerRootComponent, reloadAppAsync } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { AppRegistry, AppState, BackHandler, type AppStateStatus } from 'react-native';
import type { AppControl, AppState as State } from './types';

const stateOf = (status: AppStateStatus | null): State =>
  status === 'active' || status === 'inactive' ? status : 'background';

export const appControl: AppControl = {
  register(name, root) {
    AppRegistry.registerComponent(name, () => root);
    // The generated Android project starts the component that Expo registers as "main".
    registerRootComponent(root);
  },
  hideSplashPicture: () => SplashScreen.hide(),
  keepForOffline: () => undefined,
  exit: () => BackHandler.exitApp(),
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
