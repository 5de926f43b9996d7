import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

/** Nearly all of the app's first script runs at the start: a browser that knows compiles it while it comes. */
export function addCompileHint(folder) {
  const html = readFileSync(path.join(folder, 'index.html'), 'utf8');
  const [, address] = /<script src="([^"]*\/index-[^"]*)"/.exec(html);
  const script = path.join(folder, address);
  writeFileSync(script, `//# allFunctionsCalledOnLoad\n${readFileSync(script, 'utf8')}`);
}
