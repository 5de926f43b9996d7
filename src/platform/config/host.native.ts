import Constants from 'expo-constants';

/** The emulator's name for the machine it runs on, unless the build names another. */
export const sandboxHost = (): string => Constants.expoConfig?.extra?.sandboxHost ?? 'http://10.0.2.2:8080';
