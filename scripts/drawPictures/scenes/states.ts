/*
 * Draws the scenes for empty lists, failed searches, errors and missing access. Each joins a main
 * object, such as a page, a map or a person, with small marks that tell what is wrong, often a
 * badge at the lower right. Fragments are listed from back to front, and several rely on it: the
 * strike through the network waves is drawn twice, first wide in white and then narrow in orange,
 * which leaves a gap on both sides of the line.
 */
import type { Drawing } from '../svg';
import { badge, box, calendar, circle, clipboard, dot, icon, path, rows, scene, tone } from './parts';

const { line, soft, paper, orange, peach, green, red } = tone;

/**
 * Spans x 46 to 114, centred on the canvas at 80. Rows stay centred on it when their start and
 * their longest width leave equal margins: from 60 with 40 there are 14 on both sides.
 */
const page = box(46, 26, 68, 92, 8);
/**
 * The handle comes first and the lens over it, as the handle's thick round end would otherwise lie
 * on the rim. Its measures follow the radius: at (72, 68) with 34 it runs from (97.5, 93.5) to
 * (126.4, 122.4). The lens is filled white and hides what is behind it, so anything to be seen in
 * the glass has to be drawn afterwards.
 */
const magnifier = (x: number, y: number, radius = 24) =>
  path(`M${x + radius * 0.75} ${y + radius * 0.75}l${radius * 0.85} ${radius * 0.85}`, { color: orange, weight: 9 }) + circle(x, y, radius, { fill: paper, weight: 4 });
/**
 * The two folds stand at x 62 and 98, where the outline has its corners. Whoever shifts a corner
 * has to shift the fold with it.
 */
const map =
  `<path d="M28 62l34-12 36 12 34-12v62l-34 12-36-12-34 12z" fill="${paper}" stroke="${line}" stroke-width="3" stroke-linejoin="round"/>` +
  path('M62 50v62M98 62v62', { color: soft });
/**
 * Only the colour varies; the place is fixed. The tip is at (80, 96) and the round head has its
 * centre at (80, 53), where the pictures put their dot or tick. The white outline parts the pin
 * from the map's lines.
 */
const pin = (color: string) =>
  `<path d="M80 96c-14-18-24-29-24-43a24 24 0 0 1 48 0c0 14-10 25-24 43z" fill="${color}" stroke="${paper}" stroke-width="4"/>`;
/**
 * Head and shoulders around (x, y), from 31 above to 28 below before scaling. The scale also
 * applies to the outline and the dashes: at 1.25 a line of 3 becomes 3.75. The fill is required
 * because people overlap: the one in front has to hide the lines of those behind, and so is passed
 * to scene last.
 */
const person = (x: number, y: number, size: number, fill: string, dash?: string) =>
  `<g transform="translate(${x} ${y}) scale(${size})">${circle(0, -18, 13, { fill, dash })}${path('M-24 28c0-17 9-26 24-26s24 9 24 26z', { fill, dash })}</g>`;

/** Nothing there, nothing found, or something in the way. */
export const statePictures: Record<string, Drawing> = {
  noNetwork: scene(
    box(52, 22, 56, 104, 11),
    path('M74 32h12', { color: soft }),
    path('M58 70a32 32 0 0 1 44 0M66 80a20 20 0 0 1 28 0M74 90a9 9 0 0 1 12 0', { color: soft, weight: 4.5 }),
    path('M62 100 98 58', { color: paper, weight: 11 }),
    path('M62 100 98 58', { color: orange, weight: 4.5 }),
    path('M34 60c-6 10-6 22 0 32M126 60c6 10 6 22 0 32', { color: soft, dash: '1 8', weight: 4 }),
  ),
  generalError: scene(
    box(32, 30, 96, 42, 9),
    box(32, 80, 96, 42, 9),
    path('M58 44v3M72 44v3M56 60c5-6 13-6 18 0'),
    dot(112, 51, 4, red),
    dot(100, 51, 4, soft),
    path('M48 101h34', { color: soft, weight: 4 }),
    dot(112, 101, 4, soft),
    badge('wrench', 124, 112, orange),
  ),
  errorIcon: scene(
    box(26, 32, 108, 84, 10),
    path('M26 52h108', { color: soft }),
    dot(38, 42, 3, orange) + dot(48, 42, 3, soft) + dot(58, 42, 3, soft),
    path('M64 70v5M92 70v5M62 98c8-9 24-9 32 0'),
    badge('exclamation-mark', 126, 112, red),
  ),
  rectangleError: scene(
    `<path d="M30 56V42a6 6 0 0 1 6-6h26l10 12h52a6 6 0 0 1 6 6v58a8 8 0 0 1-8 8H38a8 8 0 0 1-8-8z" fill="${soft}" stroke="${line}" stroke-width="3" stroke-linejoin="round"/>`,
    box(44, 56, 72, 40, 5),
    rows(56, 70, [48, 30]),
    `<path d="M30 120 22 78a5 5 0 0 1 5-6h106a5 5 0 0 1 5 6l-8 42z" fill="${paper}" stroke="${line}" stroke-width="3" stroke-linejoin="round"/>`,
    path('M70 94v3M90 94v3M74 108h12'),
  ),
  emptyLog: scene(clipboard, rows(58, 60, [44, 30, 38, 22]), badge('clock', 116, 112, orange)),
  emptyListFile: scene(page, rows(60, 50, [40, 28, 40, 20]), badge('minus', 112, 110, orange)),
  checkListFile: scene(
    clipboard,
    path('M56 62l4 4 7-8M56 80l4 4 7-8M56 98l4 4 7-8', { color: green }),
    path('M76 62h26M76 80h20M76 98h12', { color: soft, weight: 4 }),
    badge('check', 116, 114, green),
  ),
  noItComputation: scene(page, rows(60, 44, [40, 26]), icon('calculator', 80, 90, 40, line, peach), badge('percent', 114, 112, orange)),
  emptyShift: scene(
    calendar,
    path('M52 76h8M76 76h8M100 76h8M52 96h8', { color: soft, weight: 6 }),
    icon('moon', 108, 106, 48, line, tone.yellow),
  ),
  emptySite: scene(
    box(30, 62, 48, 62, 4),
    `<path d="M24 62 34 42h40l10 20z" fill="${orange}" stroke="${line}" stroke-width="3" stroke-linejoin="round"/>`,
    box(40, 74, 28, 20, 3, { fill: soft }),
    path('M92 124V100', { weight: 7 }),
    `<path d="M88 88h54v11H88z" fill="${paper}"/><path d="m98 88h10l-4 11H94zM118 88h10l-4 11h-10z" fill="${red}"/>`,
    box(87, 88, 55, 11, 3, { fill: 'none' }),
    path('M114 72c-8-10-13-16-13-23a13 13 0 0 1 26 0c0 7-5 13-13 23z', { color: soft, dash: '5 6' }),
  ),
  emptyReportees: scene(
    person(44, 88, 0.9, paper, '6 7'),
    person(116, 88, 0.9, paper, '6 7'),
    person(80, 90, 1.25, soft),
  ),
  emptyDataTeams: scene(person(56, 84, 1, paper), person(98, 88, 1.2, soft), badge('funnel', 122, 116, orange)),
  unauthorisedAccess: scene(
    path('M62 68V54a18 18 0 0 1 36 0v14', { weight: 5 }),
    box(48, 66, 64, 50, 9),
    dot(80, 86, 6, orange) + path('M80 88v12', { color: orange, weight: 5 }),
    badge('x', 118, 112, red),
  ),
  searchEmpty: scene(magnifier(72, 68, 34), path('M61 64v4M83 64v4M62 82c6-6 14-6 20 0')),
  resultNotFound: scene(page, rows(58, 44, [44, 30, 20]), magnifier(98, 88, 22), path('m91 81 14 14M105 81 91 95', { color: red, weight: 4 })),
  noDataFound: scene(map, pin(orange), dot(80, 53, 9, paper), path('M38 98c12 10 26 8 42 2', { color: orange, dash: '1 8', weight: 4 })),
  noDataFoundGreen: scene(map, pin(green), path('m70 53 7 7 13-14', { color: paper, weight: 5 })),
  errorNotificationIcon: scene(
    icon('bell', 78, 82, 88, line, paper),
    path('M104 30h14l-14 16h14M126 14h9l-9 11h9', { color: orange, weight: 3.4 }),
    path('M66 78c2 3 6 3 8 0M82 78c2 3 6 3 8 0'),
  ),
};
