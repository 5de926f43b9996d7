/** The longest pause between two taps that belong together, in milliseconds. */
export const moment = 400;
