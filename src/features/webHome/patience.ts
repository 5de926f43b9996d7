/** In milliseconds. On a very slow network nobody waits longer for the beginning of a page. */
export const patience = 15_000;
