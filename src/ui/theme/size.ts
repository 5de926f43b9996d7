import { frame } from './frame';

const referenceHeight = 760;

const steps = [
  0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16, 17, 18, 19, 20, 21, 22, 23, 24, 25, 26, 27, 28, 29,
  30, 31, 32, 33, 34, 35, 36, 37, 38, 39, 40, 41, 42, 43, 44, 46, 47, 48, 50, 51, 52, 53, 54, 56, 57, 58, 59,
  60, 61, 62, 64, 65, 67, 68, 69, 70, 71, 72, 74, 75, 76, 78, 80, 81, 84, 88, 90, 91, 92, 96, 98, 100, 108, 110,
  112, 114, 118, 120, 122, 123, 124, 128, 129, 130, 140, 142, 145, 148, 150, 152, 160, 163, 170, 172, 178, 180,
  188, 190, 192, 200, 210, 220, 223, 230, 240, 242, 244, 248, 249, 257, 260, 270, 278, 280, 292, 296, 298, 300,
  312, 320, 328, 332, 336, 340, 350, 360, 390, 400, 430,
] as const;

export type SizeStep = (typeof steps)[number];

/** The smallest letters are of this size. On a low screen they'd shrink to what nobody can read outdoors. */
const readable = 12;

/** Lengths that grow with the screen's height; `size[n]` is n on a screen 760 high. */
export const size = Object.fromEntries(
  steps.map((step) => [step, Math.max(Math.round((step * frame.scaleHeight) / referenceHeight), Math.min(step, readable))]),
) as Readonly<Record<SizeStep, number>>;
