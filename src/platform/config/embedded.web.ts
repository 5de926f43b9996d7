import type { Config } from './keys';

/** The bundler writes the app's manifest in the variable's place. */
export const settings: Config = JSON.parse(process.env.APP_MANIFEST!).extra.config;

export const sandboxHost = () => window.location.origin;
