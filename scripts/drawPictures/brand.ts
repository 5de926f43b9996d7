/*
 * Builds the brand pictures from a few shared strokes: the mark, the lettering and a rounded tile.
 * Small helpers return SVG text, which is scaled, stacked and finally wrapped by drawing with a
 * pixel width and a view. The later shapes lie on top of the earlier ones, so the tile comes
 * before the mark.
 */
import { colors } from '../../src/ui/theme/colors';
import { drawing, type Drawing } from './svg';

/** The letter of the mark, 60 by 60 around the middle of a 108 by 108 field. */
export const markPath = 'M29 33h44L31 75h30';

const mark = (line: string, point: string) =>
  `<path d="${markPath}" fill="none" stroke="${line}" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"/><circle cx="78" cy="75" r="7" fill="${point}"/>`;

// Own lettering: strokes on a line 40 high, each letter with its width.
const letters: [path: string, width: number][] = [
  ['M2 8h24L2 40h24', 36],
  ['M2 29h21a10.5 10.5 0 1 0-3 8', 33],
  ['M3 4v36', 13],
  ['M1 19l9 21 9-21', 28],
  ['M2 29.5a10.5 10.5 0 1 0 21 0a10.5 10.5 0 1 0-21 0', 34],
  ['M3 40V19M3 27c2-5 6-8 11-8', 21],
  ['M2 29.5a10.5 10.5 0 1 0 21 0a10.5 10.5 0 1 0-21 0M23 19v21', 28],
];

/**
 * Sets the letters side by side by adding up their widths: the first stands at 0, the second at
 * 36, the third at 69. Together they take 193 units, which fits the 200 wide splash picture after
 * its shift of 4.
 */
function wordmark(color: string) {
  let x = 0;
  const strokes = letters.map(([path, width]) => {
    const letter = `<path d="${path}" transform="translate(${x} 0)"/>`;
    x += width;
    return letter;
  });
  return `<g fill="none" stroke="${color}" stroke-width="5.5" stroke-linecap="round" stroke-linejoin="round">${strokes.join('')}</g>`;
}

const tile = (corner: number) => `<rect width="108" height="108" rx="${corner}" fill="${colors.primaryBlue}"/>`;
/**
 * Scales around the middle of the field, 54 by 54, so the content stays centred; a plain scale
 * would pull it towards the top left corner. At 0.8 a mark 60 wide becomes 48.
 */
const scaled = (content: string, size: number) =>
  `<g transform="translate(54 54) scale(${size}) translate(-54 -54)">${content}</g>`;
const square = (content: string, width: number) => drawing(content, width, [108, 108]);
const whiteMark = mark(colors.white, colors.primaryOrange);

/** Icons and start pictures that the phone and the browser show outside the app. */
export const appPictures: Record<string, Drawing> = {
  'icon.png': square(tile(0) + whiteMark, 1024),
  'adaptiveForeground.png': square(scaled(whiteMark, 0.8), 1024),
  'adaptiveMonochrome.png': square(scaled(mark(colors.white, colors.white), 0.8), 432),
  'notification.png': square(scaled(mark(colors.white, colors.white), 1.55), 96),
  'favicon.png': square(tile(26) + scaled(whiteMark, 1.15), 96),
  'splash.png': drawing(
    `<g transform="translate(46 0)">${tile(28)}${scaled(whiteMark, 1.08)}</g><g transform="translate(4 134)">${wordmark(colors.primaryBlue)}</g>`,
    600,
    [200, 184],
  ),
};
