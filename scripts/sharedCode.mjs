import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';
import { stop } from './run.mjs';

/** Marks the address of code that does without the shared file. */
const alone = '#alone';

/** All of this goes by how the bundler writes the page and its code, which another version may do otherwise. */
export const check = (isAsExpected, what) =>
  isAsExpected || stop(`The bundler ${what} in another way than before: bring scripts/sharedCode.mjs up to date.`);

/** The bundler writes each module as `__d(function…,its id,[the ids that it needs]);`, or names those in an object. */
export function modulesIn(code) {
  const modules = [...code.matchAll(/\},(\d+),([[{][^()]*)\);$/gm)];
  return modules.map(([, id, needed]) => ({ id: Number(id), needed: Object.values(JSON.parse(needed)) }));
}

/** Lets what needs none of the shared modules, such as the database at every start, come without them. */
function markIndependentCode(scripts, sharedScript) {
  const codeOf = (script) => readFileSync(script, 'utf8');
  const shared = new Set(modulesIn(codeOf(sharedScript)).map(({ id }) => id));
  const isIndependent = (script) => {
    const code = codeOf(script);
    const modules = modulesIn(code);
    // What is written otherwise, as a worker is, counts as in need of them.
    const isUnderstood = code.startsWith('__d(') && modules.length === code.match(/^__d\(/gm).length;
    return isUnderstood && !modules.some(({ needed }) => needed.some((id) => shared.has(id)));
  };
  const names = scripts.filter(isIndependent).map((script) => path.basename(script));
  check(names.length > 0, 'writes its modules');
  for (const script of scripts) {
    const code = codeOf(script);
    const marked = names.reduce((text, name) => text.replaceAll(`/${name}"`, `/${name}${alone}"`), code);
    if (marked !== code) writeFileSync(script, marked);
  }
}

/**
 * The bundler puts code that several screens share into a file of its own, and lets the page load it at once. The home
 * page does without it: here it comes once that page is drawn, so that the first press doesn't wait for it.
 */
export function deferSharedCode(folder) {
  const page = path.join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, file] = /<script src="([^"]*\/__common-[^"]*)"[^>]*><\/script>/.exec(html) ?? [];
  check(tag, 'shares code between screens');
  const sharedScript = path.join(folder, file);
  const scripts = readdirSync(path.dirname(sharedScript)).map((name) => path.join(path.dirname(sharedScript), name));
  check(scripts.some((script) => readFileSync(script, 'utf8').includes('__loadBundleAsync')), 'loads a screen');
  markIndependentCode(scripts, sharedScript);
  // The app's runtime sets the function that loads a screen's code, and asks for it each time. A screen must not run
  // before the shared code is there; the hint lets both come over the network together.
  // Where the hint has failed, the browser hands that failure on to the first load, and asks anew only at the second.
  const loader = `<script>
(function () {
  var load, shared = '${file}';
  function loadScreen(file) {
    if (file.endsWith('${alone}')) return load(file);
    var hint = document.createElement('link');
    hint.rel = 'preload';
    hint.as = 'script';
    hint.href = file;
    document.head.appendChild(hint);
    return load(shared).then(function () {
      return load(file).catch(function () { return load(file); });
    });
  }
  Object.defineProperty(window, '__loadBundleAsync', {
    set: function (own) { load = own; },
    get: function () { return load && loadScreen; }
  });
  addEventListener('firstScreen', function () {
    setTimeout(function () { load(shared).catch(function () {}); }, 300);
  }, { once: true });
})();
</script>`;
  writeFileSync(page, html.replace(tag, loader));
}
