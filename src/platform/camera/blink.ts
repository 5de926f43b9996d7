/** Shares of the person's own open eyes. */
const shut = 0.5;
const openAgain = 0.75;
/** Lets the measure follow somebody who moves or looks into the sun. Shut eyes don't tell how wide they open. */
const fading = 0.98;

/** How wide eyes open of which no frame was seen before. */
export const usualOpening = 0.3;

/** Gets to know how wide a person's eyes open. */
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
    /** Eyes that weren't looked for count as open. */
    areOpen: (eyeOpening: number | undefined) => eyeOpening === undefined || eyeOpening >= (widest || usualOpening) * openAgain,
  };
}
