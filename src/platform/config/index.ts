/*
 * Puts the sandbox's address into the settings once, on first import.
 */
import { sandboxHost, settings } from './embedded';
import type { Config } from './keys';

export const config = Object.fromEntries(
  Object.entries(settings).map(([key, value]) => [key, value.replace('{host}', sandboxHost())]),
) as Config;

