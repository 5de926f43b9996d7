// Draws every picture of the app: `npx tsx scripts/drawPictures`.
// With a folder as argument it also puts contact sheets there, to look at.
import { copyFileSync, mkdirSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import sharp from 'sharp';
import { animations, encodeAnimation } from './animations';
import { appPictures } from './brand';
import { drawContactSheets } from './contactSheet';
import { fileOf } from './files';
import { stills } from './stills';
import type { Drawing } from './svg';

/**
 * Resolved from this script's own folder, so the pictures land in the same place whatever folder
 * the command is run from.
 */
const assets = join(__dirname, '../../src/assets');

/**
 * Palette mode stores at most 256 colours, and a dither of 0 keeps flat areas flat instead of
 * speckling them to imitate a missing colour.
 */
const encode = ({ svg }: Drawing) =>
  sharp(Buffer.from(svg)).png({ palette: true, effort: 10, compressionLevel: 9, dither: 0 }).toBuffer();

function write(file: string, content: Buffer) {
  const path = join(assets, file);
  mkdirSync(dirname(path), { recursive: true });
  writeFileSync(path, content);
}

async function drawAll() {
  copyFileSync(require.resolve('lucide-static/LICENSE'), join(assets, 'Lucide-LICENSE.txt'));
  let bytes = 0;
  const keep = async (file: string, content: Promise<Buffer>) => {
    // Awaited before the sum on purpose: bytes += (await content).length would read the old total
    // first, and drawings that finish meanwhile would be lost from it.
    const picture = await content;
    bytes += picture.length;
    write(file, picture);
  };
  // Stills are keyed by name and need fileOf to get a path; the other two are keyed by file
  // already.
  await Promise.all([
    ...Object.entries(stills).map(([name, drawing]) => keep(fileOf(name), encode(drawing))),
    ...Object.entries(appPictures).map(([file, drawing]) => keep(`app/${file}`, encode(drawing))),
    ...Object.entries(animations).map(([file, animation]) => keep(file, encodeAnimation(animation))),
  ]);
  console.log(`${Math.round(bytes / 1024)} KB of pictures`);
}

drawAll().then(() => {
  const sheetFolder = process.argv[2];
  if (sheetFolder) return drawContactSheets(sheetFolder);
});
