/** Draws everybody's portrait anew: npx tsx sandbox/portraits/draw.ts */
import { join } from 'node:path';
import sharp from 'sharp';
import { people } from '../organisation/people';

/**
 * Picked with a step of 2. As 2 and 5 share no factor, indexes 0 to 4 take entries 0, 2, 4, 1 and
 * 3; with an even number of skins half of them would never be picked.
 */
const skins = ['#8d5a3b', '#a86f48', '#c48a5e', '#7a4a30', '#b77b52'];
const hairs = ['#1d1714', '#2b1d16', '#3b2a22', '#111216'];
const grounds = ['#cfe3f7', '#fde2cf', '#d8eedb', '#ece0f6', '#fbeab8', '#d5ecee'];
/**
 * Keyed by role; a role without an entry here would put the word undefined into the fill.
 */
const clothes: Record<string, string> = { guard: '#2f4f7f', cleaner: '#2f8f83', supervisor: '#7a4f9a', manager: '#b4533c' };

/** Hair behind the head, and over the forehead. */
const womensHair = [
  ['<path d="M72 118c0-46 24-70 56-70s56 24 56 70v74H72z"/>', '<path d="M80 112c2-40 22-58 48-58s46 18 48 58c-18-8-34-22-44-38-10 18-30 32-52 38z"/>'],
  ['<circle cx="128" cy="44" r="22"/>', '<path d="M78 116c-2-42 20-62 50-62s52 20 50 62c-8-24-24-38-50-38s-42 14-50 38z"/>'],
  ['<path d="M74 116c0-44 22-68 54-68s54 24 54 68c0 20-2 36-8 46H82c-6-10-8-26-8-46z"/>', '<path d="M80 108c6-40 22-54 48-54s42 14 48 54c-26 0-62-6-70-26-4 12-14 22-26 26z"/>'],
];
const mensHair = [
  ['', '<path d="M78 112c-4-40 16-62 50-62s54 22 50 62c-4-16-10-26-18-32-20 6-46 6-64 0-8 6-14 16-18 32z"/>'],
  ['', '<path d="M78 108c-2-36 18-58 52-58 30 0 50 20 48 58-6-12-10-20-14-26-24 8-50 2-66-8-8 8-16 20-20 34z"/>'],
];

/**
 * The looks follow from index, role and gender alone, so a rerun over the same people draws the
 * same faces.
 */
function portrait(index: number, role: string, isMan: boolean): string {
  // Wraps round at the end of the list: index 7 with step 2 takes entry 14 % 5 = 4 of the skins.
  const pick = <T>(list: T[], step = 1) => list[(index * step) % list.length];
  const [behind, above] = pick(isMan ? mensHair : womensHair);
  const skin = pick(skins, 2);
  const hair = pick(hairs);
  // An odd index also picks the second of the two men's styles, so a beard comes with that one.
  const beard = isMan && index % 2 ? `<path d="M88 138c2 36 20 54 40 54s38-18 40-54c-6 16-16 20-40 20s-34-4-40-20z" fill="${hair}"/>` : '';
  // Indexes 2, 6, 10 and so on. They are even, so nobody gets both glasses and a beard.
  const glasses = index % 4 === 2 ? '<g fill="none" stroke="#333a4d" stroke-width="3"><circle cx="108" cy="124" r="14"/><circle cx="148" cy="124" r="14"/><path d="M122 122h12"/></g>' : '';
  const eye = (x: number) => `<ellipse cx="${x}" cy="124" rx="8" ry="5.5" fill="#fff"/><circle cx="${x}" cy="124" r="4.6" fill="#23170f"/><path d="M${x - 11} 110q11-7 22 0" fill="none" stroke="${hair}" stroke-width="4" stroke-linecap="round"/>`;
  // Later shapes cover earlier ones, so the hair behind has to come before the head, and the hair
  // above and the glasses after it.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256">
<rect width="256" height="256" fill="${pick(grounds)}"/><g fill="${hair}">${behind}</g>
<path d="M30 256c4-46 40-62 98-62s94 16 98 62z" fill="${clothes[role]}"/>
<path d="M108 166h40v34q-20 18-40 0z" fill="${skin}"/><path d="M108 176q20 18 40 0v10q-20 14-40 0z" opacity=".18"/>
<path d="M98 198l30 24 30-24 10 6-28 34h-24l-28-34z" fill="#fff" opacity=".85"/>
<circle cx="80" cy="128" r="10" fill="${skin}"/><circle cx="176" cy="128" r="10" fill="${skin}"/>
<path d="M82 112c0-36 20-54 46-54s46 18 46 54c0 42-20 72-46 72s-46-30-46-72z" fill="${skin}"/>${beard}
<g fill="${hair}">${above}</g>${eye(108)}${eye(148)}${glasses}
<path d="M128 126c-2 10-6 16-4 20 3 3 8 2 10 0" fill="none" stroke="#000" stroke-opacity=".28" stroke-width="3.5" stroke-linecap="round"/>
<path d="M110 158q18 16 36 0-4 16-18 16t-18-16z" fill="#fff" stroke="#8c3b34" stroke-width="3" stroke-linejoin="round"/>
</svg>`;
}

async function drawAll() {
  // The outer entries() numbers people by position, so somebody added in the middle changes the
  // looks of those who follow.
  for (const [index, [key, { role, gender }]] of Object.entries(people).entries()) {
    const svg = Buffer.from(portrait(index, role, gender === 'MALE'));
    // portraitOf reads the picture under this same name.
    await sharp(svg).jpeg({ quality: 82 }).toFile(join(__dirname, `emp-${key}.jpg`));
  }
}

void drawAll();
