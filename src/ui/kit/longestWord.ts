/** In letters: what doesn't fit beside something else is a long word, not a long text. */
export const longestWord = (text: string) => Math.max(...text.split(/\s+/).map(({ length }) => length));
