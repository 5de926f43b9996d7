import { createHash } from 'node:crypto';
import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { check, modulesIn } from './sharedCode.mjs';

/** Everything that a module needs, itself included. */
function reach(modules, id, found = new Set()) {
  if (found.has(id) || !modules.has(id)) return found;
  found.add(id);
  modules.get(id).needed.forEach((needed) => reach(modules, needed, found));
  return found;
}

/**
 * Moves what the app's first import needs into a small script that runs before the rest has arrived: the sign-in page.
 * The app then finds these modules as they stand.
 */
export function splitSignIn(folder) {
  const page = path.join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, address] = /<script src="([^"]*\/index-[^"]*)"[^>]*><\/script>/.exec(html);
  const app = path.join(folder, address);
  const blocks = readFileSync(app, 'utf8').split(/^(?=__[dr]\()/m);
  const modules = new Map(blocks.flatMap((text) => modulesIn(text).map(({ id, needed }) => [id, { text, needed }])));
  const start = Number(/^__r\((\d+)\)/.exec(blocks.at(-1))?.[1]);
  const first = modules.get(start)?.needed[0];
  check(modules.get(first)?.text.includes('openSignInPage'), 'orders its modules');

  const moved = new Set([...reach(modules, first)].map((id) => modules.get(id).text));
  const code = `${blocks.filter((text) => moved.has(text)).join('')}__r(${first});`;
  const name = `signIn-${createHash('md5').update(code).digest('hex')}.js`;
  writeFileSync(path.join(path.dirname(app), name), code);
  writeFileSync(app, blocks.filter((text) => !moved.has(text)).join(''));
  writeFileSync(page, html.replace(tag, () => tag.replace(path.basename(address), name) + tag));
}
