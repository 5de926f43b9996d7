/*
 * Lays the pictures out on numbered PNG sheets for looking them over. Stills and app pictures are
 * merged into one list, cut into groups of 60, and each group is composed on a white sheet just
 * high enough for its rows.
 */
import { join } from 'node:path';
import sharp from 'sharp';
import { colors } from '../../src/ui/theme/colors';
import { appPictures } from './brand';
import { stills } from './stills';

const cell = 120;
const columns = 10;
const perSheet = 60;

/** All pictures with their names, each on white and on the brand blue. */
export async function drawContactSheets(folder: string) {
  const pictures = Object.entries({ ...stills, ...appPictures });
  for (let start = 0; start < pictures.length; start += perSheet) {
    const shown = pictures.slice(start, start + perSheet);
    const rows = Math.ceil(shown.length / columns);
    const width = columns * cell;
    // A picture takes two cells, one above the other: white ground and blue ground. A full sheet
    // has 6 rows and measures 1200 by 1440.
    const height = rows * cell * 2;
    const parts = await Promise.all(
      shown.map(async ([name, { svg }], index) => {
        // Picture 23 of a sheet, counted from 0, lands in column 3 and row 2: left 360, top 480.
        const left = (index % columns) * cell;
        const top = Math.floor(index / columns) * cell * 2;
        const size = cell - 30;
        const input = await sharp(Buffer.from(svg)).resize(size, size, { fit: 'inside', withoutEnlargement: true }).png().toBuffer();
        const label = Buffer.from(
          `<svg xmlns="http://www.w3.org/2000/svg" width="${cell}" height="18"><text x="3" y="12" font-size="9" font-family="sans-serif">${name}</text></svg>`,
        );
        const dark = { create: { width: cell, height: cell - 10, channels: 3 as const, background: colors.primaryBlue } };
        // Later layers cover earlier ones, so the blue patch must come before the second copy of
        // the picture.
        return [
          { input: label, left, top },
          { input, left: left + 10, top: top + 20 },
          { input: dark, left, top: top + cell },
          { input, left: left + 10, top: top + cell + 8 },
        ];
      }),
    );
    await sharp({ create: { width, height, channels: 3, background: colors.white } })
      .composite(parts.flat())
      .png()
      .toFile(join(folder, `pictures${start / perSheet + 1}.png`));
  }
}
