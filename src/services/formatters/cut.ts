/** What is longer than its place ends in two dots. */
export const cut = (text: string, longest: number) => (text.length > longest ? `${text.slice(0, longest - 2)}..` : text);
