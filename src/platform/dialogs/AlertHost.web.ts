/** A browser's alerts stand in the page itself. */
export const AlertHost = () => null;
