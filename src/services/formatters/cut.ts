/** Cuts a text that is too long, and ends it in two dots. */
export const cut = (text: string, longest: number) => (text.length > longest ? `${text.slice(0, longest - 2)}..` : text);
