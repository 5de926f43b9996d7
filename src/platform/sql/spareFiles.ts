/** The library's folder, and how many files it puts there for its databases and their journals. */
const folderName = 'expo-sqlite';
const needed = 6;

/**
 * Adds missing files, which may be empty. The library makes them only at its first start: if the page is closed at that
 * moment, some are missing and nothing can ever be written.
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
