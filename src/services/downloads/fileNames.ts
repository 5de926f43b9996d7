/** Short enough for every file system, also in Hindi and with an ending and a number added. */
const longest = 70;
const withoutQuery = (text: string) => text.split('?')[0];

/** Characters that can't be seen, and those that turn the reading direction and so hide an ending. */
const isVisible = (character: string) => !/[\u0000-\u001f\u007f-\u009f\u202a-\u202e\u2066-\u2069]/.test(character);

/** The ending of a name or an address, such as ".pdf"; "" when it has none. */
export const endingOf = (address: string): string => /\.\w+$/.exec(withoutQuery(address).split('/').at(-1) ?? '')?.[0] ?? '';

/**
 * Turns what a service or a web page calls a file into a plain file name: without folders, queries or invisible
 * characters.
 */
export function fileNameOf(name: string, extension = ''): string {
  const visible = Array.from(withoutQuery(name)).filter(isVisible).join('');
  const plain = visible.replace(/[\\/:*"<>|]+/g, '-').replace(/^[.\s-]+|\s+$/g, '') || 'Document';
  const short = plain.length > longest ? plain.slice(0, longest - 10) + plain.slice(-10) : plain;
  return short + (/^\.\w+/.exec(extension)?.[0] ?? '');
}
