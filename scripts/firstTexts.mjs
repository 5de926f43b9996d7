import { tsImport } from 'tsx/esm/api';
import { changeFirstScript } from './firstScript.mjs';
import { check } from './sharedCode.mjs';

const source = (name) => tsImport(`../src/languages/${name}.ts`, import.meta.url);

/**
 * Gives the app's first script the English texts whose keys it names. A key that is put together there, or names a group,
 * stands for all that begin alike.
 */
export async function addFirstTexts(folder) {
  const { default: english } = await source('tables/en_IN');
  const texts = (await source('texts')).textsByPath(english.default);
  changeFirstScript(folder, (code) => {
    const named = new Set(code.match(/\bfendra_app\.[^"'`$\\]*/g));
    const beginnings = [...named].filter((name) => !texts.has(name));
    const first = [...texts].filter(([key]) => named.has(key) || beginnings.some((name) => key.startsWith(name)));
    check(first.length > 0 && first.length < texts.size / 2, 'writes the names of texts');
    return `firstTexts=${JSON.stringify(Object.fromEntries(first))};\n${code}`;
  });
}
