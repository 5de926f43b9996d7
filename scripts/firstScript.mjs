import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

/** Writes the app's first script anew: the one that the start page asks for. */
export function changeFirstScript(folder, change) {
  const html = readFileSync(path.join(folder, 'index.html'), 'utf8');
  const script = path.join(folder, /<script src="([^"]*\/index-[^"]*)"/.exec(html)[1]);
  writeFileSync(script, change(readFileSync(script, 'utf8')));
}
