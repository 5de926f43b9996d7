// Cuts the typefaces down to the letters that the app writes with them: `npx tsx scripts/subsetFonts.ts`.
// Other scripts are left to the fonts of the system.
import { copyFileSync, mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import subsetFont from 'subset-font';

const output = join(__dirname, '../src/assets/fonts');

/** The commercial Gilroy is stood in for by Outfit, a free face of like width. */
const typefaces = [
  { name: 'Inter', source: 'inter', weights: ['400Regular', '500Medium', '600SemiBold', '700Bold'] },
  { name: 'Poppins', source: 'poppins', weights: ['400Regular', '500Medium', '600SemiBold', '700Bold'] },
  { name: 'Outfit', source: 'outfit', weights: ['400Regular', '500Medium', '700Bold'] },
];

const between = (first: number, last: number) =>
  String.fromCodePoint(...Array.from({ length: last - first + 1 }, (_, index) => first + index));

const letters = `${between(0x20, 0x7e)}${between(0xa0, 0xff)}${between(0x2010, 0x2015)}‘’‚“”„†•…‰′″‹›€₹™←↑→↓−`;

const cut = { keepFeatures: ['kern', 'ccmp', 'mark', 'tnum'], noHinting: true };

async function cutAll() {
  mkdirSync(output, { recursive: true });
  for (const { name, source, weights } of typefaces) {
    const folder = dirname(require.resolve(`@expo-google-fonts/${source}/package.json`));
    copyFileSync(join(folder, 'LICENSE_FONT'), join(output, `${name}-LICENSE.txt`));
    for (const weight of weights) {
      const original = readFileSync(join(folder, weight, `${name}_${weight}.ttf`));
      const file = join(output, `${name}-${weight.slice(3)}`);
      writeFileSync(`${file}.ttf`, await subsetFont(original, letters, { ...cut, targetFormat: 'sfnt' }));
      writeFileSync(`${file}.woff2`, await subsetFont(original, letters, { ...cut, targetFormat: 'woff2' }));
    }
  }
}

void cutAll();
