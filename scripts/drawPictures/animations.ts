/*
 * Draws the app's loading animations as SVG, moment by moment, and encodes them as looping GIFs.
 * Each entry of the table joins a size and a pace to a draw function that turns a time into
 * shapes. The encoder calls it once for each frame, renders the results to PNG and joins them.
 */
import sharp from 'sharp';
import { colors } from '../../src/ui/theme/colors';
import { markPath } from './brand';
import { drawing } from './svg';

interface Animation {
  width: number;
  view: [width: number, height: number];
  frames: number;
  /** Milliseconds a frame is shown. */
  pace: number;
  /** What stands behind it; a GIF's edges are only smooth on a known colour. */
  ground?: string;
  /** Draws the moment `time`, from 0 to 1; the end meets the start. */
  draw: (time: number) => string;
}

/**
 * Goes smoothly from 0 up to 1 at half time and back to 0, so movements built on it loop without a
 * jump.
 */
const wave = (time: number) => (1 - Math.cos(2 * Math.PI * time)) / 2;

/**
 * A quarter arc that makes one full turn over a track; at time 0.25 it is rotated by 90 degrees.
 */
const ring = (color: string, track: string) => (time: number) =>
  `<circle cx="24" cy="24" r="17" fill="none" stroke="${track}" stroke-width="5"/>
   <path d="M24 7a17 17 0 0 1 17 17" fill="none" stroke="${color}" stroke-width="5" stroke-linecap="round" transform="rotate(${time * 360} 24 24)"/>`;

/** A white disc behind, for lists and for dimmed screens alike. */
const onDisc = (draw: Animation['draw']) => (time: number) =>
  `<circle cx="24" cy="24" r="24" fill="white"/><g transform="translate(3.6 3.6) scale(.85)">${draw(time)}</g>`;

const runningBar = (color: string, track: string) => (time: number) => {
  // The moving piece is 32 long and starts between 6 and 82, so its far end stops at 114, exactly
  // where the track ends.
  const start = 6 + wave(time) * 76;
  return `<path d="M6 8h108" stroke="${track}" stroke-width="6" stroke-linecap="round"/><path d="M${start} 8h32" stroke="${color}" stroke-width="6" stroke-linecap="round"/>`;
};

/**
 * Three dots at x 18, 40 and 62, each 0.16 of the loop behind the one before; they rise from y 26
 * to 16.
 */
const dots = (time: number) =>
  [colors.primaryBlue, colors.primaryOrange, colors.primaryBlue]
    .map((color, place) => `<circle cx="${18 + place * 22}" cy="${26 - 10 * wave(time - place * 0.16)}" r="7" fill="${color}"/>`)
    .join('');

const writtenMark = (time: number) => {
  // Just over the length of markPath: 44 across, about 59.4 down the slant and 30 across again.
  // Change it together with that path, or the stroke stops short or pauses.
  const length = 134;
  const written = Math.min(1, time * 1.7) * length;
  const isErased = time > 0.85;
  // The stroke is complete at about time 0.59. From 0.85 a growing gap eats it from its beginning:
  // at 0.925 the first 67 units are gone.
  const dash = isErased ? `0 ${((time - 0.85) / 0.15) * length} ${length * 2}` : `${written} ${length * 2}`;
  // The dot starts to grow at 0.56, reaches its radius of 7 at about 0.64 and vanishes when the
  // erasing begins.
  const point = time > 0.56 && !isErased ? 7 * Math.min(1, (time - 0.56) * 12) : 0;
  return `<g transform="translate(36 -4)"><path d="${markPath}" fill="none" stroke="${colors.blueTen}" stroke-width="11" stroke-linecap="round" stroke-linejoin="round"/>
    <path d="${markPath}" fill="none" stroke="${colors.primaryBlue}" stroke-width="11" stroke-linecap="round" stroke-linejoin="round" stroke-dasharray="${dash}"/>
    <circle cx="78" cy="75" r="${point}" fill="${colors.primaryOrange}"/></g>`;
};

const spinner = { width: 144, view: [48, 48], frames: 20, pace: 50 } satisfies Partial<Animation>;
const bar = { width: 360, view: [120, 16], frames: 24, pace: 50 } satisfies Partial<Animation>;

export const animations: Record<string, Animation> = {
  'loader.gif': { ...spinner, draw: onDisc(ring(colors.primaryBlue, colors.blueTen)) },
  'ButtonLoader/buttonLoader.gif': { ...spinner, draw: ring(colors.white, '#8A93C6') },
  'imageLoader.gif': { ...bar, ground: colors.white, draw: runningBar(colors.primaryBlue, colors.blueTen) },
  'imageLoaderWhite.gif': { ...bar, draw: runningBar(colors.white, '#8A8F9B') },
  'splashloader.gif': { width: 240, view: [80, 40], frames: 20, pace: 50, ground: colors.white, draw: dots },
  'userStatusLoader.gif': { width: 360, view: [180, 100], frames: 30, pace: 50, ground: colors.white, draw: writtenMark },
};

export async function encodeAnimation({ width, view, frames, pace, ground, draw }: Animation) {
  const back = ground ? `<rect width="100%" height="100%" fill="${ground}"/>` : '';
  // With 20 frames the times run from 0 to 0.95. Time 1 is left out because it looks like time 0
  // and would hold that picture twice as long.
  const pictures = Array.from({ length: frames }, (_, frame) =>
    sharp(Buffer.from(drawing(back + draw(frame / frames), width, view).svg)).png().toBuffer(),
  );
  return sharp(await Promise.all(pictures), { join: { animated: true } })
    .gif({ loop: 0, delay: Array(frames).fill(pace), colours: 16, effort: 10, dither: 0 })
    .toBuffer();
}
