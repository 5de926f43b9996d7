/** Shares of the person's own open eyes. */
const shut = 0.5;
const openAgain = 0.75;
/** Lets the measure follow somebody who moves or looks into the sun. Shut eyes don't tell how wide they open. */
const fading = 0.98;

/** Takes what each frame shows of the eyes and tells when they have opened again after being shut. */
export function createBlinkWatch() {
  let widest = 0;
  let wasShut = false;
  return function hasBlinked(eyeOpening: number | undefined): boolean {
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
  };
}
