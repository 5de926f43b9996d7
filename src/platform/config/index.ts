import Constants from 'expo-constants';
import { sandboxHost } from './host';
import type { Config } from './keys';
import { readConfig } from './read';

const built: Config = Constants.expoConfig?.extra?.config ?? readConfig({});

export const config = Object.fromEntries(
  Object.entries(built).map(([key, value]) => [key, value.replace('{host}', sandboxHost())]),
) as Config;

export type { Config, ConfigKey } from './keys';
