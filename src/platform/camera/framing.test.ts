/*
 * Checks with plain numbers which part of a picture a screen shows, which faces are taken from it
 * and when a blink counts. Faces are squares in pixels of an upright picture of 720 by 1280, and
 * `inSight` is the part of it that the phone shows.
 */
import { createEyeWatch } from './blink';
import { type Face, frameAll, frameAnyway, frameOne } from './framing';
import { areaFilling, areaInSight, guideIn, withMargin } from './geometry';

const phone = { width: 360, height: 740 };
const upright = { width: 720, height: 1280 };
const inSight = areaInSight(upright, phone);
const face = (x: number, width: number, y = 400): Face => ({ x, y, width, height: width });
const own = face(200, 320);

it('shows a phone’s picture over the whole screen and a computer’s whole', () => {
  // Of the width, 1280 × 360 / 740 = 622.7 pixels fit the screen. The other 97.3 are cut off in
  // halves, so the visible part begins at 48.6.
  expect(inSight).toEqual({ x: expect.closeTo(48.6, 1), y: 0, width: expect.closeTo(622.7, 1), height: 1280 });
  expect(areaInSight({ width: 640, height: 480 }, phone)).toEqual({ x: 0, y: 0, width: 640, height: 480 });
});

it('leaves out what a preview that fills the screen cuts off, also of a phone held sideways', () => {
  // About 778 pixels. The sideways picture gives the same numbers with its axes swapped, though
  // the phone's size is passed upright both times.
  const seen = 1600 * (360 / 740);
  const rest = expect.closeTo((1200 - seen) / 2);
  expect(areaFilling({ width: 1200, height: 1600 }, phone)).toEqual({ x: rest, y: 0, width: expect.closeTo(seen), height: 1600 });
  expect(areaFilling({ width: 1600, height: 1200 }, phone)).toEqual({ x: 0, y: rest, width: 1600, height: expect.closeTo(seen) });
});

// The face at -150 has its middle at 10, left of the visible part. A second face makes it
// `several` at a width of 260 but not at 90, where the nearer one is still taken alone.
it.each([
  ['nobody', [], 0],
  ['nobody', [face(-150, 320)], 0],
  ['tooFar', [face(300, 120)], 0],
  ['aside', [face(200, 320, 1000)], 0],
  ['several', [own, face(80, 260, 900)], 0],
  ['framed', [own, face(80, 90)], 1],
])('finds %s in the square for one’s own face', (framing, faces, taken) => {
  expect(frameOne(faces, inSight)).toMatchObject({ framing, faces: { length: taken } });
});

it('takes every face that is near enough for others, from left to right', () => {
  const [left, middle, right] = [face(60, 150), face(260, 180), face(480, 160)];
  // Passed in another order below, together with one of width 60, which is left out as too small.
  expect(frameAll([right, left, face(300, 60), middle], inSight)).toEqual({
    framing: 'framed',
    faces: [left, middle, right],
  });
  expect(frameAll([face(300, 60)], inSight).framing).toBe('tooFar');
});

it('has something to take for a person whose face is not found', () => {
  // Neither face is wide enough to be framed, so the wider one is taken: 70 against 60. Without a
  // face, the guide's area serves instead.
  expect(frameAnyway([face(300, 60), face(100, 70)], inSight)).toEqual([face(100, 70)]);
  expect(frameAnyway([], inSight)).toEqual([guideIn(inSight)]);
});

it('keeps a face’s margin within the picture', () => {
  // The margin is 40 on each side of the 200. On the left, 10 - 40 stops at 0, and at the bottom
  // 1300 + 40 stops at 1280, which leaves 250 by 220.
  expect(withMargin(face(10, 200, 1100), upright)).toEqual({ x: 0, y: 1060, width: 250, height: 220 });
});

// The last number is the index of the frame that tells the blink, or -1. In the first row 0.08 is
// below half of the widest, 0.2 is still too narrow, and 0.33 passes three quarters. In the row of
// 90 shut frames, a width that went on fading would sink until 0.1 passed as open.
it.each([
  ['open, shut, open', [0.34, 0.33, 0.08, 0.2, 0.33], 4],
  ['begun with shut eyes', [0.1, 0.33, 0.32, 0.12, 0.31], 4],
  ['eyes shut for seconds', [0.34, ...Array<number>(90).fill(0.1), 0.2, 0.33], 92],
  ['narrow eyes', [0.2, 0.19, 0.07, 0.18], 3],
  ['steady eyes', [0.34, 0.3, 0.27, 0.33, 0.34], -1],
  ['another face after shut eyes', [0.34, 0.08, undefined, 0.33, 0.34], -1],
])('sees a blink only once the eyes are open again: %s', (_, openings, seenAt) => {
  // One watch serves the whole row and keeps its state from frame to frame. `hasBlinked` doesn't
  // use `this`, so it can be passed on bare.
  expect(openings.map(createEyeWatch().hasBlinked).indexOf(true)).toBe(seenAt);
});
