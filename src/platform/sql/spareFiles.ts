/** The library's folder, and how many files it puts there for its databases and their journals. */
const folderName = 'expo-sqlite';
const needed = 6;

/**
 * The library makes its files at the first start alone. A page that is closed at that moment leaves too few of them,
 * and from then on nothing could be written. An empty file is all that it needs.
 */
export async function completeFiles(): Promise<void> {
  const root = await navigator.storage.getDirectory();
  const folder = await root.getDirectoryHandle(folderName, { create: true });
  const names: string[] = [];
  for await (const name of folder.keys()) names.push(name);
  if (names.length === 0) return;
  for (let count = names.length; count < needed; count += 1)
    await folder.getFileHandle(crypto.randomUUID(), { create: true });
}
