import { mkdirSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { AndroidConfig, withAndroidManifest, withAppBuildGradle, withDangerousMod, type ConfigPlugin } from 'expo/config-plugins';

interface ReleaseKey {
  /** Path of the key store. */
  file?: string;
  alias?: string;
}

const inQuotes = (text: string) => `'${text.replace(/[\\']/g, '\\$&')}'`;

/** The password comes from the environment of each build: it is kept nowhere. */
const signingWith = (file: string, alias: string) => `signingConfigs {
        release {
            storeFile file(${inQuotes(path.resolve(file))})
            keyAlias ${inQuotes(alias)}
            storePassword System.getenv('RELEASE_KEY_PASSWORD')
            keyPassword System.getenv('RELEASE_KEY_PASSWORD')
        }`;

/** The template signs releases with a key that everybody has. Without one of the firm's own they stay unsigned. */
const withReleaseKey: ConfigPlugin<ReleaseKey> = (config, { file, alias = '' }) =>
  withAppBuildGradle(config, (project) => {
    const template = project.modResults.contents;
    const signed = template
      .replace(/(\brelease \{[^}]*)\bsigningConfig signingConfigs\.debug/, file ? '$1signingConfig signingConfigs.release' : '$1')
      .replace('signingConfigs {', (start) => (file ? signingWith(file, alias) : start));
    if (signed === template) throw new Error('The Android template signs releases in another way now: see src/platform/config/androidProject.ts');
    project.modResults.contents = signed;
    return project;
  });

const domains = ['root', 'file', 'database', 'sharedpref', 'external'].map((domain) => `<exclude domain="${domain}" path="."/>`).join('');
const noTransfer = `<data-extraction-rules>
  <cloud-backup>${domains}</cloud-backup>
  <device-transfer>${domains}</device-transfer>
</data-extraction-rules>
`;

/** Since Android 12, an app that allows no backup is still copied when the person moves to a new phone, without its keys. */
const withoutTransfer: ConfigPlugin = (config) =>
  withDangerousMod(config, [
    'android',
    (project) => {
      const folder = path.join(project.modRequest.platformProjectRoot, 'app/src/main/res/xml');
      mkdirSync(folder, { recursive: true });
      writeFileSync(path.join(folder, 'no_transfer.xml'), noTransfer);
      return project;
    },
  ]);

const withManifest: ConfigPlugin = (config) =>
  withAndroidManifest(config, (project) => {
    const { manifest } = project.modResults;
    AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults).$['android:dataExtractionRules'] = '@xml/no_transfer';
    // Android tells only of links named here whether anything opens them.
    const openStore = { action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }], data: [{ $: { 'android:scheme': 'market' } }] };
    manifest.queries = [...(manifest.queries ?? []), { intent: [openStore] }];
    return project;
  });

/** For the app's configuration: what the generated Android project lacks. */
export const withAndroidProject: ConfigPlugin<ReleaseKey> = (config, key) =>
  withManifest(withoutTransfer(withReleaseKey(config, key)));
