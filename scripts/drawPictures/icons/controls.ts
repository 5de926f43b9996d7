/*
 * Draws form controls, bullets, small arrows and sheet backgrounds directly as SVG shapes. Helpers
 * fix the geometry and take the colour, so the variants of a control differ only in the ink they
 * are given. Most results share one square view; the last two bring their own size.
 */
import { drawing, type Drawing } from '../svg';
import { ink } from './ink';

/**
 * 72 pixels for 24 units, so one unit is three pixels.
 */
const icon = (content: string) => drawing(content, 72, [24, 24]);

const emptyRadio = (color: string) =>
  icon(`<circle cx="12" cy="12" r="9" fill="white" stroke="${color}" stroke-width="2"/>`);
/**
 * Same ring as the empty radio, so choosing one doesn't shift its outline. The dot ends at 5 and
 * the ring begins at 8, which leaves 3 units of white between them.
 */
const chosenRadio = (color: string) =>
  icon(`<circle cx="12" cy="12" r="9" fill="white" stroke="${color}" stroke-width="2"/><circle cx="12" cy="12" r="5" fill="${color}"/>`);

const emptyBox = (color: string) =>
  icon(`<rect x="3" y="3" width="18" height="18" rx="4" fill="white" stroke="${color}" stroke-width="2"/>`);
/**
 * The empty box is 18 wide plus half a stroke on either side, so it reaches from 2 to 22 as this
 * filled one does. Keep both in step, or a box changes size when it is ticked.
 */
const tickedBox = (color: string) =>
  icon(
    `<rect x="2" y="2" width="20" height="20" rx="5" fill="${color}"/><path d="m7 12.5 3.5 3.5L17 9" fill="none" stroke="white" stroke-width="2.6" stroke-linecap="round" stroke-linejoin="round"/>`,
  );

/**
 * The stroke in the same colour only rounds the corners; it also makes the shape one unit larger
 * all round.
 */
const triangle = (points: string) =>
  icon(`<path d="${points}" fill="${ink.blue}" stroke="${ink.blue}" stroke-width="2" stroke-linejoin="round"/>`);

/**
 * The letters are drawn as strokes and not as text, so the picture needs no font. The folded
 * corner is a half-clear white over the sheet, so it follows whatever colour is given.
 */
const pdf = (color: string) =>
  icon(
    `<path d="M14 2H6a2 2 0 0 0-2 2v16a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2V8z" fill="${color}"/><path d="M14 2v4a2 2 0 0 0 2 2h4" fill="white" fill-opacity=".45"/>
    <path d="M6.6 18v-5h1.1a1.4 1.4 0 0 1 0 2.9H6.6M10.8 18v-5h.8c1.3 0 2 1 2 2.5s-.7 2.5-2 2.5zM15.6 18v-5h2.2M15.6 15.5h1.8" fill="none" stroke="white" stroke-width="1.1" stroke-linecap="round" stroke-linejoin="round"/>`,
  );

/**
 * Several names share one look because each is a picture of its own. pdfIconGrey and
 * triangleUpArrowBlue are also keys of ownPaths in files.ts, so a new name has to be entered there
 * too.
 */
export const controlPictures: Record<string, Drawing> = {
  radio: emptyRadio(ink.pale),
  radioButton: emptyRadio(ink.pale),
  radioButtonGrey: emptyRadio(ink.pale),
  radioButtonBlue: chosenRadio(ink.blue),
  radioButtonOrange: chosenRadio(ink.orange),
  blankCircle: emptyRadio(ink.grey),
  filledCircle: chosenRadio(ink.navy),

  checkboxGrey: emptyBox(ink.pale),
  blankCheckBox: emptyBox(ink.grey),
  checkboxGreen: tickedBox(ink.green),
  filledCheckBox: tickedBox(ink.navy),
  greyCheckBox: tickedBox(ink.pale),

  greenBullet: icon(`<circle cx="12" cy="12" r="8" fill="${ink.green}"/>`),
  greySquareBullet: icon(`<rect x="5" y="5" width="14" height="14" rx="3" fill="${ink.pale}"/>`),
  triangleDownArrowBlue: triangle('M5 9h14l-7 8z'),
  triangleUpArrowBlue: triangle('M5 15h14l-7-8z'),
  infoTriangleYellow: icon(
    `<path d="M12 3 2 20.5h20z" fill="${ink.yellow}" stroke="${ink.yellow}" stroke-width="3" stroke-linejoin="round"/><path d="M12 9v5.5M12 18v.01" stroke="${ink.navy}" stroke-width="2.4" stroke-linecap="round"/>`,
  ),
  pdfIcon: pdf(ink.red),
  pdfIconGrey: pdf(ink.grey),

  /** The grab bar of a sheet, shown 73 by 10. */
  rectangleBar: drawing(`<rect x="6.5" y="3" width="60" height="4" rx="2" fill="#C9CDD5"/>`, 219, [73, 10]),
  /** A raised card, stretched behind other things. */
  elevatedRectangleWhite: drawing(
    `<defs><filter id="s" x="-10%" y="-10%" width="120%" height="130%"><feGaussianBlur stdDeviation="4"/></filter></defs>
    <rect x="10" y="14" width="320" height="180" rx="16" fill="${ink.navy}" fill-opacity=".16" filter="url(#s)"/><rect x="10" y="8" width="320" height="180" rx="16" fill="white"/>`,
    680,
    [340, 208],
  ),
};
