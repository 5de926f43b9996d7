import 'tsx/cjs'; // lets this file read the app's own modules
import type { ExpoConfig } from 'expo/config';
import { linkScheme, manifest, registration } from './src/platform/config/build';
import { readConfig } from './src/platform/config/read';

const config: ExpoConfig = {
  name: registration.displayName,
  slug: registration.name,
  scheme: linkScheme,
  version: manifest.version,
  orientation: 'portrait',
  platforms: ['android', 'web'],
  web: { bundler: 'metro', output: 'single' },
  android: { package: 'com.tavrel_employee_app', versionCode: Number(manifest.buildNumber) },
  extra: { config: readConfig(process.env), sandboxHost: process.env.SANDBOX_HOST },
};

export default config;
