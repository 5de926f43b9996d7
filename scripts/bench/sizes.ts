import { readdirSync, readFileSync, statSync } from 'node:fs';
import path from 'node:path';
import { gzipSync } from 'node:zlib';

const sources = path.resolve(__dirname, '../../src');
const codeFolder = '_expo/static/js';
const filesIn = (folder: string) => readdirSync(folder, { recursive: true }).map(String);

const zippedSize = (file: string) => gzipSync(readFileSync(file), { level: 9 }).length / 1000;

/** What goes over the network for these scripts, in KB. */
export const zippedSizeOf = (folder: string, scripts: readonly string[]) =>
  scripts.reduce((sum, script) => sum + zippedSize(path.join(folder, script)), 0);

/** The page holds the code of the sign-in. */
export const startPage = '/index.html';

/** What the start page asks for. */
export const firstScriptsOf = (folder: string) =>
  [...readFileSync(path.join(folder, 'index.html'), 'utf8').matchAll(/<script src="([^"]+)"/g)].map(([, file]) => file!);

/** A script is named after the module that it was made for: those of features and of the shell are screens. */
export function laterScripts(folder: string, first: readonly string[]) {
  const screens = new Set(
    ['features', 'shell'].flatMap((part) => filesIn(path.join(sources, part)).map((file) => path.parse(file).name)),
  );
  return filesIn(path.join(folder, codeFolder))
    .filter((file) => file.endsWith('.js') && !first.includes(`/${codeFolder}/${file}`))
    .map((file) => {
      const name = path.basename(file).replace(/-\w+\.js$/, '');
      return { name, size: zippedSize(path.join(folder, codeFolder, file)), isScreen: name !== 'index' && screens.has(name) };
    })
    .sort((one, other) => other.size - one.size);
}

/** Code that several screens use: the first of them to be opened brings it along. */
export const isShared = ({ name }: { name: string }) => name === '__common';

const textsOf = (table: object): string[] =>
  Object.values(table).flatMap((value) => (typeof value === 'string' ? value : textsOf(value)));

/** A phone's bundle keeps each text once: a byte a letter in plain Latin script, two in any other. */
const storedSize = (text: string) => Buffer.byteLength(text, /^[ -~\n]*$/.test(text) ? 'latin1' : 'utf16le');

/** In MB, without the texts of the languages. */
export async function phoneBundleSize(folder: string): Promise<number> {
  const bundle = filesIn(folder).find((file) => file.endsWith('.hbc'))!;
  const tables = path.join(sources, 'languages/tables');
  const modules: object[] = await Promise.all(readdirSync(tables).map((file) => import(path.join(tables, file))));
  const texts = [...new Set(modules.flatMap(textsOf))];
  const textSize = texts.reduce((sum, text) => sum + storedSize(text), 0);
  return (statSync(path.join(folder, bundle)).size - textSize) / 1e6;
}
