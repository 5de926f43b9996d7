import { AndroidConfig, withAndroidManifest, withAndroidStyles, type ConfigPlugin } from 'expo/config-plugins';

/** On a phone in its dark mode a text without a colour of its own would be white on white. */
const withLightTheme: ConfigPlugin = (config) =>
  withAndroidStyles(config, (project) => {
    const theme = project.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
    if (!theme) throw new Error('The Android project has no theme to change');
    theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
    theme.item.push({ $: { name: 'android:forceDarkAllowed' }, _: 'false' });
    // The colour of the phone's own dialogs and of the cursor.
    theme.item.push({ $: { name: 'colorAccent' }, _: '@color/colorPrimary' });
    return project;
  });

/** A phone that speaks Arabic would mirror parts of the layout. */
const withoutMirroring: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults).$['android:supportsRtl'] = 'false';
    return project;
  });

/** For the app's configuration: it looks the same whatever the phone's own settings are. */
export const withOneLook: ConfigPlugin = (config) => withoutMirroring(withLightTheme(config));
