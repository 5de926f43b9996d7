import { AndroidConfig, withAndroidManifest, type ConfigPlugin } from 'expo/config-plugins';

/** For the app's configuration: Android 10 opens the folder of downloads only to apps that ask for it like this. */
export const withDownloads: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults).$['android:requestLegacyExternalStorage'] = 'true';
    return project;
  });
