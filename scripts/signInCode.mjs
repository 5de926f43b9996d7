import { createHash } from 'node:crypto';
import { readFileSync, rmSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { check, modulesIn } from './sharedCode.mjs';

/** Everything that a module needs, itself included. */
function reach(modules, id, found = new Set()) {
  if (found.has(id) || !modules.has(id)) return found;
  found.add(id);
  modules.get(id).needed.forEach((needed) => reach(modules, needed, found));
  return found;
}

const tagOf = (html, name) => new RegExp(`<script src="([^"]*/${name}-[^"]*)"[^>]*></script>`).exec(html) ?? [];

/**
 * Moves what the app's first import needs into the page itself, with the bundler's own code: the sign-in page opens while
 * the rest is still on its way. The app then finds these modules as they stand.
 */
export function splitSignIn(folder) {
  const page = path.join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [runtimeTag, runtime] = tagOf(html, '__expo-metro-runtime');
  const [tag, address] = tagOf(html, 'index');
  check(runtimeTag && tag, 'starts the app');
  const app = path.join(folder, address);
  const blocks = readFileSync(app, 'utf8').split(/^(?=__[dr]\()/m);
  const modules = new Map(blocks.flatMap((text) => modulesIn(text).map(({ id, needed }) => [id, { text, needed }])));
  const start = Number(/^__r\((\d+)\)/.exec(blocks.at(-1))?.[1]);
  const first = modules.get(start)?.needed[0];
  check(modules.get(first)?.text.includes('openSignInPage'), 'orders its modules');

  const moved = new Set([...reach(modules, first)].map((id) => modules.get(id).text));
  const code = [readFileSync(path.join(folder, runtime), 'utf8'), ...blocks.filter((text) => moved.has(text)), `__r(${first});`];
  check(!/<\/script|<!--/i.test(code.join('')), 'writes its code');

  const rest = blocks.filter((text) => !moved.has(text)).join('');
  const name = `index-${createHash('md5').update(rest).digest('hex')}.js`;
  const newAddress = address.replace(path.basename(address), name);
  for (const old of [runtime, address]) rmSync(path.join(folder, old));
  writeFileSync(path.join(folder, newAddress), rest);
  writeFileSync(
    page,
    html
      .replace('</title>', `$&<link rel="preload" as="script" href="${newAddress}" />`)
      .replace(runtimeTag, '')
      .replace(tag, () => `<script>${code.join('\n')}</script>${tag.replace(address, newAddress)}`),
  );
}
