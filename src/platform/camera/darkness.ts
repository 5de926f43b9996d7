/** Out of 255. With a covered lens or in a dark room a camera shows only noise, up to this value. */
const noise = 40;

/** A picture is measured by this many spots across and down. */
export const spots = 16;

/** Whether a picture shows nothing, by its red, green and blue values; one for opacity may stand between them. */
export const isAllDark = (values: Uint8Array | Uint8ClampedArray, channels: number): boolean =>
  values.every((value, index) => value < noise || (channels === 4 && index % channels === 3));
