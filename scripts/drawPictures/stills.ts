/*
 * Gathers the drawings of all groups into one table from name to drawing and adds a few that
 * belong to no group. The groups are spread one after the other, so a name used twice silently
 * takes the later drawing. Icons are read from disk while this module loads, so a wrong icon name
 * already fails at the import.
 */
import { controlPictures } from './icons/controls';
import { discPictures } from './icons/discs';
import { ink } from './icons/ink';
import { languagePictures } from './icons/languages';
import { lines } from './icons/lines';
import { peoplePictures } from './scenes/people';
import { resultPictures } from './scenes/results';
import { statePictures } from './scenes/states';
import { drawing, lucide, type Drawing } from './svg';

/**
 * The colour is a key of ink, not a colour value. The 24 units become 72 pixels, so the usual line
 * of 2 is 6 pixels wide.
 */
const linePictures = Object.fromEntries(
  Object.entries(lines).map(([name, [icon, color]]) => [name, drawing(lucide(icon, ink[color]), 72, [24, 24])]),
);

/** Every still picture of the registry, by name. */
export const stills: Record<string, Drawing> = {
  ...linePictures,
  ...discPictures,
  ...controlPictures,
  ...languagePictures,
  ...peoplePictures,
  ...resultPictures,
  ...statePictures,
  chevronRightThickBlack: drawing(lucide('chevron-right', ink.navy, { weight: 3 }), 72, [24, 24]),
  /** An outside insurer: a plain emblem, not its logo. */
  ackoLogo: drawing(
    `<rect width="24" height="24" rx="6" fill="${ink.purple}"/><g transform="translate(4.8 4.8) scale(.6)">${lucide('shield-check', ink.white, { weight: 2.4 })}</g>`,
    120,
    [24, 24],
  ),
  img_transition_background: drawing(
    `<rect width="360" height="780" fill="white"/><circle cx="40" cy="20" r="190" fill="#F1FBF7"/><circle cx="330" cy="80" r="110" fill="#E3F6EE"/>
    <path d="M0 640c70-50 130-40 190-4s120 40 170 0v144H0z" fill="#F1FBF7"/><path d="M0 706c60-34 120-30 180-4s120 30 180-6v84H0z" fill="#E3F6EE"/>`,
    720,
    [360, 780],
  ),
};
