/*
 * Makes a fresh native Android project and leaves beside it the settings that its builds read. The
 * app's own configuration is loaded first, so a wrong environment ends the run before anything is
 * generated. With ENV set, the app is meant for real services: the needed settings, the files they
 * name and the signing key are then checked in that order. Without ENV these checks are skipped
 * and the project is for the sandbox.
 */
import { existsSync, writeFileSync } from 'node:fs';
import { tsImport } from 'tsx/esm/api';
import { ensurePackages } from './packages.mjs';
import { readOptions, root, run, runTool, stop } from './run.mjs';

readOptions({}, 'Makes the Android project in android/ with the settings of the environment. It has no options.');
await ensurePackages();

const { env } = process;
const { optionalValues, sandboxValues } = await tsImport('../src/platform/config/keys.ts', import.meta.url);

/** What an app for real services needs besides: push messages, maps, and the key that signs it. */
const needed = ['GOOGLE_SERVICES_FILE', 'GOOGLE_MAPS_KEY', 'RELEASE_KEY_FILE', 'RELEASE_KEY_ALIAS'];
const optional = ['UPDATES_CERTIFICATE', 'SANDBOX_URL'];
/** Each Gradle build takes it from the environment. */
const password = 'RELEASE_KEY_PASSWORD';

async function checkKey() {
  // The ":env" form gives keytool the name of the variable, so the password itself doesn't appear
  // among the arguments of the process.
  const key = ['-keystore', env.RELEASE_KEY_FILE, '-alias', env.RELEASE_KEY_ALIAS, '-storepass:env', password];
  const { code, output } = await run('keytool', ['-list', ...key]);
  if (code !== 0) stop(`The key that signs the app can't be read: ${output.trim().split('\n')[0]}`);
}

try {
  env.EXPO_NO_DOTENV = '1'; // what was kept for an earlier project doesn't count
  await tsImport('../app.config.ts', import.meta.url);
} catch (error) {
  stop(error.message);
}
if (env.ENV) {
  const missing = [...needed, password].find((name) => !env[name]);
  if (missing) stop(`Setting ${missing} is missing: an Android app with ENV=${env.ENV} needs it.`);
  // Only names that end in _FILE or _CERTIFICATE hold paths, so GOOGLE_MAPS_KEY isn't looked up on
  // the disk. An optional setting that is unset passes; one that is set has to name a file that
  // exists.
  const lost = [...needed, ...optional].find((name) => /_(FILE|CERTIFICATE)$/.test(name) && env[name] && !existsSync(env[name]));
  if (lost) stop(`${lost} names no file: ${env[lost]}`);
  await checkKey();
}

const { code, output } = await runTool('expo', ['prebuild', '-p', 'android', '--no-install', '--clean']);
if (code !== 0) stop(output);
const names = [...Object.keys({ ...sandboxValues, ...optionalValues }), ...needed, ...optional];
const settings = Object.fromEntries(names.filter((name) => env[name] !== undefined).map((name) => [name, env[name]]));
// This has to follow the prebuild, whose --clean makes the android folder anew and would take the
// settings with it. The mode lets only the owner read them.
writeFileSync(`${root}android/settings.json`, JSON.stringify(settings, null, 2), { mode: 0o600 });
console.log(
  env.ENV
    ? `The project in android/ is ready: "./gradlew assembleRelease" there makes the app, with ${password} set.`
    : `The project in android/ is for the sandbox at ${env.SANDBOX_URL ?? 'this computer, as an emulator reaches it'}: "npx expo run:android" starts it. Its releases stay unsigned.`,
);
