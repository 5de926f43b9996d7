import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { runTool } from './run.mjs';
import { stampOf } from './sources.mjs';

export const phoneCode = '.cache/phone/code.js';
const marker = `${phoneCode}.stamp`;

/** Builds a phone's release when a source has changed, but as JavaScript: Node can't run the phone's bytecode. */
export async function buildPhoneCode() {
  const stamp = stampOf({});
  if (existsSync(marker) && readFileSync(marker, 'utf8') === stamp) return { code: 0, output: '' };
  mkdirSync('.cache/phone', { recursive: true });
  rmSync(marker, { force: true });
  const release = ['--platform', 'android', '--dev', 'false', '--minify', 'false', '--bundle-output', phoneCode];
  const built = await runTool('expo', ['export:embed', ...release]);
  if (built.code === 0) writeFileSync(marker, stamp);
  return built;
}
