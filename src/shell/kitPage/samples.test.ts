import { readdirSync, readFileSync } from 'node:fs';
import path from 'node:path';

const source = path.join(__dirname, '../..');

/** These have no look of their own: sheets, dialogs and open lists stand on them. */
const invisible = ['Layer', 'Outside', 'Opened'];

/** What the files of a folder import from the kit, but for types, hooks and functions. */
const importedFromKit = (folder: string) =>
  readdirSync(path.join(source, folder), { recursive: true, encoding: 'utf8' })
    .filter((file) => /\.tsx$/.test(file) && !/\.test\.|^kitPage/.test(file))
    .map((file) => readFileSync(path.join(source, folder, file), 'utf8'))
    .flatMap((code) => Array.from(code.matchAll(/^import \{([^}]*)\} from '@\/ui\/kit\b/gm), ([, names]) => names!.split(',')))
    .flatMap((names) => names.map((name) => name.trim().split(' ')[0]!))
    .filter((name) => /^[A-Z]/.test(name));

it('has a sample of every component that the screens take from the kit', () => {
  const used = new Set(['features', 'shell'].flatMap(importedFromKit));
  const shown = new Set(importedFromKit('shell/kitPage'));
  expect(used.size).toBeGreaterThan(50);
  expect([...used].filter((name) => !shown.has(name) && !invisible.includes(name))).toEqual([]);
});
