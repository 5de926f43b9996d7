/*
 * Builds SVG fragments as plain strings, which callers join with + and hand to scene to become a
 * whole drawing. Coordinates are those of a canvas of 160 by 160. SVG paints in the order of the
 * text, so a later fragment covers an earlier one, and the order of arguments to scene decides
 * what lies in front.
 */
import { lucide, placed, drawing, type Drawing } from '../svg';

/** The colours of every larger drawing: blue lines on a pale ground, one warm accent. */
export const tone = {
  line: '#1B2D93',
  soft: '#B9C3EA',
  ground: '#E9ECF8',
  paper: '#FFFFFF',
  orange: '#FF8718',
  peach: '#FFD9B5',
  green: '#0A9B73',
  mint: '#C7EFDC',
  red: '#DC4652',
  yellow: '#FFC053',
  skin: '#C98A5E',
  hair: '#2B2F45',
};

interface Stroke {
  fill?: string;
  color?: string;
  weight?: number;
  dash?: string;
}

/**
 * An empty stroke gives a blue outline, 3 wide, without a fill. Without a dash the attribute is
 * left out altogether.
 */
const strokeOf = ({ fill = 'none', color = tone.line, weight = 3, dash }: Stroke) =>
  `fill="${fill}" stroke="${color}" stroke-width="${weight}" stroke-linecap="round" stroke-linejoin="round"${dash ? ` stroke-dasharray="${dash}"` : ''}`;

export const path = (d: string, stroke: Stroke = {}) => `<path d="${d}" ${strokeOf(stroke)}/>`;

export const circle = (x: number, y: number, radius: number, stroke: Stroke = {}) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" ${strokeOf(stroke)}/>`;

/**
 * White unless told otherwise: the caller's stroke is spread last, so its fill wins, even 'none'.
 */
export const box = (x: number, y: number, width: number, height: number, corner: number, stroke: Stroke = {}) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${corner}" ${strokeOf({ fill: tone.paper, ...stroke })}/>`;

export const dot = (x: number, y: number, radius: number, color: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`;

/** An icon of the family, with the line weight of the drawing it joins. */
export const icon = (name: string, x: number, y: number, size: number, color = tone.line, fill = 'none', weight = 3) =>
  placed(lucide(name, color, { weight: (weight * 24) / size, fill }), x, y, size);

/** A coloured disc with a white icon, cut out from what lies behind it. */
export const badge = (name: string, x: number, y: number, color: string, radius = 17) =>
  dot(x, y, radius + 4, tone.paper) + dot(x, y, radius, color) + icon(name, x, y, radius * 1.25, tone.paper, 'none', 2.9);

/**
 * One line for each width, 13 apart: rows(58, 58, [44, 30, 38]) draws at y 58, 71 and 84.
 */
export const rows = (x: number, y: number, widths: number[], color = tone.soft) =>
  widths.map((width, row) => path(`M${x} ${y + row * 13}h${width}`, { color, weight: 4 })).join('');

const ground =
  dot(80, 76, 64, tone.ground) +
  path('M22 141h116', { color: tone.soft }) +
  dot(20, 52, 3, tone.orange) +
  dot(142, 40, 4, tone.soft) +
  path('M151 96v8M147 100h8M10 104v8M6 108h8', { color: tone.soft, weight: 2.5 });

export const clipboard = box(44, 32, 72, 92, 9) + box(64, 24, 32, 16, 6, { fill: tone.soft });

/**
 * The coloured head starts at 37.5, which is 36 plus half the outline's 3, and its corner of 8.5
 * is the box's 10 less the same 1.5. So it fills the box up to the inner edge of the line without
 * covering it.
 */
export const calendar =
  box(36, 36, 88, 82, 10) +
  `<path d="M37.5 58V46a8.5 8.5 0 0 1 8.5-8.5h68a8.5 8.5 0 0 1 8.5 8.5v12z" fill="${tone.soft}"/>` +
  path('M36 58h88M58 28v14M102 28v14');

export const scene = (...content: string[]): Drawing => drawing(ground + content.join(''), 400, [160, 160]);
