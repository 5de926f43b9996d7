/*
 * Guards the pictures on disk: no two icons may share a file, each file must exist, and the assets
 * folder must stay within its byte limits.
 */
import { existsSync, readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { icons } from './icons';

const assets = join(__dirname, '../../assets');

test('every picture has a file of its own', () => {
  const files = Object.values(icons).map((icon) => join(__dirname, (icon as { testUri: string }).testUri));
  expect(new Set(files).size).toBe(files.length);
  expect(files.filter((file) => !existsSync(file))).toEqual([]);
});

test('the pictures stay light', () => {
  // Recursive, so the typefaces in `fonts` below this folder count towards both limits too.
  const files = readdirSync(assets, { recursive: true, encoding: 'utf8' }).map((file) => join(assets, file));
  const bytes = files.map((file) => statSync(file)).filter((file) => file.isFile()).map(({ size }) => size);
  expect(Math.max(...bytes)).toBeLessThan(60_000);
  expect(bytes.reduce((sum, size) => sum + size)).toBeLessThan(1_500_000);
});
