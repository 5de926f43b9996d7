import Constants from 'expo-constants';
import type { Config } from './keys';
import { readConfig } from './read';

const extra = Constants.expoConfig?.extra;

/** The settings that the build was made with. */
export const settings: Config = extra?.config ?? readConfig({});

/** The emulator's name for the machine it runs on, unless the build names another. */
export const sandboxHost = (): string => extra?.sandboxHost ?? 'http://10.0.2.2:8080';
