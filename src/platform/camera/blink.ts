/** Shares of the person's own open eyes. */
const shut = 0.5;
const openAgain = 0.75;
/**
 * Per frame. Lets the measured width shrink slowly, for somebody who moves or looks into the sun. Frames with shut eyes
 * don't count.
 */
const fading = 0.98;

/** The width to start with, before the first frame. */
export const usualOpening = 0.3;

/** Watches how wide a person's eyes open, to notice a blink. */
export function createEyeWatch() {
  let widest = 0;
  let wasShut = false;
  return {
    /** Takes what each frame shows of the eyes and tells when they have opened again after being shut. */
    hasBlinked(eyeOpening: number | undefined): boolean {
      if (eyeOpening === undefined) {
        widest = 0;
        wasShut = false;
        return false;
      }
      widest = Math.max(eyeOpening, wasShut ? widest : widest * fading);
      if (eyeOpening < widest * shut) wasShut = true;
      if (!wasShut || eyeOpening < widest * openAgain) return false;
      wasShut = false;
      return true;
    },
    /** Counts eyes as open while blinks aren't checked. */
    areOpen: (eyeOpening: number | undefined) => eyeOpening === undefined || eyeOpening >= (widest || usualOpening) * openAgain,
  };
}
