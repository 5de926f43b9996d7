/* global jest */
// What the app would do much later, such as sending its events, keeps no test process alive.
const { setTimeout: wait } = global;
global.setTimeout = (work, time, ...values) => {
  const timer = wait(work, time, ...values);
  if (time >= 5000) timer.unref?.();
  return timer;
};

jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);

jest.mock('@react-native-community/netinfo', () => require('@react-native-community/netinfo/jest/netinfo-mock'));

// Real encryption: the browser's side of the library does in Node what the phone's does there.
jest.mock('expo-crypto/build/aes/ExpoCryptoAES', () =>
  jest.requireActual('expo-crypto/build/aes/ExpoCryptoAES.web'),
);

jest.mock('expo-secure-store', () => {
  const items = new Map();
  return {
    __esModule: true,
    getItemAsync: async (key) => items.get(key) ?? null,
    setItemAsync: async (key, value) => void items.set(key, value),
    deleteItemAsync: async (key) => void items.delete(key),
  };
});

// The app is in front.
jest.mock('react-native/Libraries/AppState/AppState', () => ({
  __esModule: true,
  default: { currentState: 'active', addEventListener: jest.fn(() => ({ remove: jest.fn() })) },
}));

// What only a phone has.
jest.mock('react-native-webview', () => ({ WebView: 'WebView' }));
jest.mock('@preeternal/react-native-cookie-manager', () => ({
  __esModule: true,
  default: { set: async () => true, clearAll: async () => true },
}));
jest.mock('expo-in-app-updates', () => ({ startUpdate: async () => false }));
jest.mock('expo-notifications', () => {
  const subscribe = () => ({ remove: () => undefined });
  return {
    AndroidImportance: { HIGH: 6 },
    setNotificationHandler: () => undefined,
    requestPermissionsAsync: async () => ({ granted: false }),
    getDevicePushTokenAsync: async () => ({ type: 'android', data: 'push-token' }),
    unregisterForNotificationsAsync: async () => undefined,
    registerTaskAsync: async () => null,
    addNotificationReceivedListener: subscribe,
    addNotificationResponseReceivedListener: subscribe,
    getLastNotificationResponse: () => null,
    clearLastNotificationResponse: () => undefined,
    setNotificationChannelAsync: async () => null,
    scheduleNotificationAsync: async () => 'notification',
  };
});
