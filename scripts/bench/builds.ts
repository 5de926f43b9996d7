import { spawn } from 'node:child_process';
import { cpSync, existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';

const root = path.resolve(__dirname, '../..');
const results = path.join(root, '.cache/bench');

/** Builds a project for a platform and gives the folder with the result. */
async function build(project: string, platform: 'web' | 'android', name: string): Promise<string> {
  console.log(`Building the ${name} app…`);
  const folder = path.join(results, name);
  // With source maps the phone's bundle leaves its debugging notes to them, as in a release.
  const options = ['export', '-p', platform, '--source-maps', '--output-dir', folder];
  const expo = spawn(path.join(root, 'node_modules/.bin/expo'), options, {
    cwd: project,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  const code = await new Promise((resolve) => expo.on('close', resolve));
  if (code !== 0) throw new Error(`The build "${name}" has failed.`);
  return folder;
}

/** A copy of the browser app: a later build may empty its folder while the times are taken. */
export function copyBrowserApp(): string {
  const copy = path.join(results, 'app');
  rmSync(copy, { recursive: true, force: true });
  cpSync(path.join(root, 'dist'), copy, { recursive: true });
  return copy;
}

export const buildPhoneBundle = () => build(root, 'android', 'phone');

/** An app of one view, built as ours is. It changes with the packages alone. */
export async function buildEmptyApp(): Promise<string> {
  const marker = path.join(results, 'empty/.packages');
  const packages = readFileSync(path.join(root, 'package-lock.json'), 'utf8');
  if (existsSync(marker) && readFileSync(marker, 'utf8') === packages) return path.dirname(marker);
  const folder = await build(path.join(__dirname, 'emptyApp'), 'web', 'empty');
  writeFileSync(marker, packages);
  return folder;
}
