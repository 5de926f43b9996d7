import 'tsx/cjs'; // lets this file read the app's own modules
import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';
import type { ExpoConfig } from 'expo/config';
import { updateSettings } from './src/platform/codeUpdates/buildSettings';
import { withAndroidProject } from './src/platform/config/androidProject';
import { linkScheme, manifest, registration } from './src/platform/config/build';
import { hostsIn } from './src/platform/config/hosts';
import { readConfig } from './src/platform/config/read';
import { colors } from './src/ui/theme/colors';
import { fontPlugin } from './src/ui/theme/fonts/plugin';
import { withOneLook } from './src/ui/theme/withOneLook';

/** The settings that `npm run android` has kept for Gradle, which reads this file again in a later process. The project's own scripts use only the environment's. */
const kept = path.join(__dirname, 'android/settings.json');
const isKept = !process.env.EXPO_NO_DOTENV && existsSync(kept);
const env: NodeJS.ProcessEnv = { ...process.env, ...(isKept && JSON.parse(readFileSync(kept, 'utf8'))) };
const settings = readConfig(env);
const isSandbox = !env.ENV;
/** Expo takes it from the project's folder alone. */
const certificate = env.UPDATES_CERTIFICATE && path.relative(__dirname, path.resolve(__dirname, env.UPDATES_CERTIFICATE));
const picture = (name: string) => `./src/assets/app/${name}.png`;

const android: ExpoConfig['android'] = {
  package: 'com.tavrel_employee_app',
  versionCode: Number(manifest.buildNumber),
  adaptiveIcon: {
    foregroundImage: picture('adaptiveForeground'),
    monochromeImage: picture('adaptiveMonochrome'),
    backgroundColor: colors.primaryBlue,
  },
  permissions: [
    'CAMERA',
    'RECORD_AUDIO',
    'ACCESS_COARSE_LOCATION',
    'ACCESS_FINE_LOCATION',
    'POST_NOTIFICATIONS',
    'READ_EXTERNAL_STORAGE', // up to Android 12
    'READ_MEDIA_IMAGES',
  ],
  blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
  allowBackup: false, // the keys to what is stored never leave the phone
  intentFilters: [
    {
      action: 'VIEW',
      autoVerify: true,
      category: ['BROWSABLE', 'DEFAULT'],
      data: hostsIn(settings.DEEP_LINK_HOSTS).map((host) => ({ scheme: 'https', host })),
    },
  ],
  /** File of the push service for this package name. Without it the app runs, but gets no push messages. */
  googleServicesFile: env.GOOGLE_SERVICES_FILE,
  /** Opening a map without any key ends the app; with a wrong one the map stays grey. */
  config: { googleMaps: { apiKey: env.GOOGLE_MAPS_KEY ?? 'none' } },
};

const config: ExpoConfig = {
  name: registration.displayName,
  slug: registration.name,
  scheme: linkScheme,
  version: manifest.version,
  orientation: 'portrait',
  icon: picture('icon'),
  primaryColor: colors.primaryBlue,
  platforms: ['android', 'web'],
  web: { bundler: 'metro', output: 'single', favicon: picture('favicon') },
  android,
  ...updateSettings(settings.UPDATES_URL, certificate),
  plugins: [
    fontPlugin,
    // Since Android 12 only a circle of 192 points is seen.
    ['expo-splash-screen', { image: picture('splash'), imageWidth: 148, backgroundColor: colors.white }],
    ['expo-notifications', { icon: picture('notification'), color: colors.primaryBlue }],
    ['expo-camera', { barcodeScannerEnabled: false }],
    ['expo-secure-store', { configureAndroidBackup: false }],
    // The sandbox speaks plain http.
    ['expo-build-properties', { android: { usesCleartextTraffic: isSandbox } }],
  ],
  extra: { config: settings, sandboxHost: env.SANDBOX_URL },
};

export default withAndroidProject(withOneLook(config), { file: env.RELEASE_KEY_FILE, alias: env.RELEASE_KEY_ALIAS });
