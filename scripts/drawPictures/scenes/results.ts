/*
 * Draws the pictures that tell how something ended or that it still runs. Most are scenes, put
 * together from shared parts and closed with a badge for the outcome; the plain tick and cross are
 * discs on a smaller canvas of their own, without the common ground.
 */
import { drawing, placed, type Drawing } from '../svg';
import { badge, box, calendar, clipboard, dot, icon, path, rows, scene, tone } from './parts';

const { line, soft, paper, orange, peach, green, red, mint } = tone;

const cheer = path('M44 34l-6-8M116 34l6-8M80 22V12', { color: orange });
const clap = path('M44 46l-8-5M58 32l-4-9M76 27V17', { color: orange });

/**
 * The mark's weight of 8 counts in canvas units: icon turns it into 8 * 24 / 52, about 3.7, which
 * the scaling to 52 brings back to 8.
 */
const verdict = (mark: string, color: string, halo: string): Drawing =>
  drawing(`${dot(60, 60, 58, halo)}${dot(60, 60, 44, color)}${icon(mark, 60, 60, 52, paper, 'none', 8)}`, 270, [120, 120]);

// The family's hand is made of open lines, so its colour is laid underneath.
const palm =
  'M6 14V6a2 2 0 0 1 4 0V4a2 2 0 0 1 4 0v2a2 2 0 0 1 4 0v2a2 2 0 0 1 4 0v6a8 8 0 0 1-8 8h-2c-2.8 0-4.5-.86-5.99-2.34l-3.6-3.6a2 2 0 0 1 2.83-2.82z';
/**
 * Palm and outline get the same point and size, so the colour stays within the lines. Both turn
 * around that point; a negative angle tilts the hand to the left.
 */
const hand = (x: number, y: number, turn: number) =>
  `<g transform="rotate(${turn} ${x} ${y})">${placed(`<path d="${palm}" fill="${peach}"/>`, x, y, 66)}${icon('hand', x, y, 66)}</g>`;

/**
 * The lid fills y 44 to 56: the handle ends where it begins and the body starts where it ends, so
 * the three move together.
 */
const bin =
  `<path d="M50 56h60l-5 62a7 7 0 0 1-7 6H62a7 7 0 0 1-7-6z" fill="${paper}" stroke="${line}" stroke-width="3" stroke-linejoin="round"/>` +
  path('M70 72l2 36M90 72l-2 36', { color: soft, weight: 4 }) +
  path('M68 44v-6a6 6 0 0 1 6-6h12a6 6 0 0 1 6 6v6') +
  box(42, 44, 76, 12, 5, { fill: soft });

/** Shown above the outcome of a request. */
export const resultPictures: Record<string, Drawing> = {
  successTick: verdict('check', green, mint),
  wrongTick: verdict('x', red, '#FADADD'),
  pending: scene(clipboard, rows(58, 58, [44, 30, 38]), badge('hourglass', 114, 110, orange, 19)),
  sandTimer: scene(
    icon('hourglass', 80, 80, 92, line, paper),
    `<path d="M66 112c2-10 8-13 14-18 6 5 12 8 14 18z" fill="${orange}"/>`,
    dot(80, 82, 2.5, orange),
  ),
  successLogsApproved: scene(
    calendar,
    path('m48 75 4 4 7-8M74 75l4 4 7-8M100 75l4 4 7-8M48 97l4 4 7-8', { color: green }),
    badge('check', 114, 110, green, 19),
  ),
  dustbinBlue: scene(bin, badge('check', 114, 110, green)),
  handClapIcon: scene(clap, hand(74, 72, -32), hand(92, 86, -32)),
  thumbsUp: scene(cheer, icon('thumbs-up', 80, 82, 84, line, peach)),
  iconLocalize: scene(icon('globe', 72, 80, 92, line, paper), badge('languages', 116, 46, orange, 21), badge('check', 114, 112, green)),
};
