/**
 * Does nothing: only a browser needs its text alignment changed.
 */
export const alignTexts = () => {};
