import { readFileSync, writeFileSync } from 'node:fs';
import path from 'node:path';

/**
 * The bundler puts code that several screens share into a file of its own, and lets the page load it at once. The home
 * page does without it: here it comes together with the first other screen.
 */
export function deferSharedCode(folder) {
  const page = path.join(folder, 'index.html');
  const html = readFileSync(page, 'utf8');
  const [tag, file] = /<script src="([^"]*\/__common-[^"]*)"[^>]*><\/script>/.exec(html) ?? [];
  if (!tag) return;
  // The app's runtime sets the function that loads a screen's code, and asks for it each time. A screen must not run
  // before the shared code is there; the hint lets both come over the network together.
  const loader = `<script>
(function () {
  var load, shared = '${file}';
  function loadScreen(file) {
    var hint = document.createElement('link');
    hint.rel = 'preload';
    hint.as = 'script';
    hint.href = file;
    document.head.appendChild(hint);
    return load(shared).then(function () { return load(file); });
  }
  Object.defineProperty(window, '__loadBundleAsync', {
    set: function (own) { load = own; },
    get: function () { return load && loadScreen; }
  });
})();
</script>`;
  writeFileSync(page, html.replace(tag, loader));
}
