/** Of a lens that is covered, or a room without light, a camera shows no more than noise: up to this, out of 255. */
const noise = 40;

/** A picture is measured by this many spots across and down. */
export const spots = 16;

/** Whether a picture shows nothing, by its red, green and blue values; one for opacity may stand between them. */
export const isAllDark = (values: Uint8Array | Uint8ClampedArray, channels: number): boolean =>
  values.every((value, index) => value < noise || (channels === 4 && index % channels === 3));
