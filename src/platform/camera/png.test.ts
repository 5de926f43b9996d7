/*
 * Checks `readPng` against pictures that sharp encodes, and `isAllDark` on single colours that
 * went through the same reader.
 */
import sharp from 'sharp';
import { isAllDark, spots } from './darkness';
import { readPng } from './png';

const size = { width: spots, height: spots };

test.each([3, 4] as const)('reads what a phone writes, with %i values a pixel', async (channels) => {
  // Squares that wrap at 256 (0, 7, 28, 63, 112, 175, 252, 87) make neighbours differ unevenly, so
  // a wrongly undone filter shows.
  const values = Uint8Array.from({ length: spots * spots * channels }, (_, index) => (index * index * 7) % 256);
  // With adaptive filtering, the encoder may choose another filter for each line.
  for (const adaptiveFiltering of [true, false]) {
    const file = await sharp(values, { raw: { ...size, channels } }).png({ adaptiveFiltering }).toBuffer();
    expect(readPng(file)).toEqual({ values, channels });
  }
});

test.each([
  ['a covered lens', 'rgb(12, 9, 14)', true],
  ['a dim room', 'rgb(70, 50, 40)', false],
])('%s', async (_, background, isDark) => {
  const { values, channels } = readPng(await sharp({ create: { ...size, channels: 4, background } }).png().toBuffer());
  expect(isAllDark(values, channels)).toBe(isDark);
});
