import { readFileSync } from 'node:fs';
import { dirname, join } from 'node:path';

const iconFolder = join(dirname(require.resolve('lucide-static/package.json')), 'icons');

export interface Drawing {
  svg: string;
}

/** `width` is that of the file, in pixels. */
export const drawing = (content: string, width: number, [viewWidth, viewHeight]: [number, number]): Drawing => ({
  svg: `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${viewWidth} ${viewHeight}" width="${width}">${content}</svg>`,
});

interface Line {
  weight?: number;
  fill?: string;
}

/** An icon of the family, 24 by 24, drawn in one colour. */
export function lucide(name: string, color: string, { weight = 2, fill = 'none' }: Line = {}) {
  const file = readFileSync(join(iconFolder, `${name}.svg`), 'utf8');
  const shapes = file.slice(file.indexOf('>', file.indexOf('<svg')) + 1, file.lastIndexOf('</svg>'));
  return `<g fill="${fill}" stroke="${color}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round">${shapes}</g>`;
}

/** The 24 by 24 `shapes` made `size` wide around the point (x, y). */
export const placed = (shapes: string, x: number, y: number, size: number) =>
  `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 24})">${shapes}</g>`;
