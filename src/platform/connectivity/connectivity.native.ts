import NetInfo from '@react-native-community/netinfo';
import { AppState } from 'react-native';
import { createConnectivity } from './monitor';

export const connectivity = createConnectivity((onChange) => {
  let hasNetwork = true;
  // Off: the library's own probe would mix the system's guess into the answer.
  NetInfo.configure({ reachabilityShouldRun: () => false });
  NetInfo.addEventListener(({ isConnected }) => {
    hasNetwork = isConnected !== false;
    onChange(hasNetwork);
  });
  AppState.addEventListener('change', (state) => {
    if (state === 'active') onChange(hasNetwork);
  });
});
