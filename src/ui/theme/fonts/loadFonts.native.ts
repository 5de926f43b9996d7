/** The phone's package carries the typefaces (see `fontPlugin`); nothing is left to load. */
export const loadFonts = () => {};
