import { doOnce } from '../doOnce';

/** A browser's stand-in for a file system: blobs by path, in an IndexedDB of their own. */
const STORE = 'blobs';

const open = doOnce(
  (forget) =>
    new Promise<IDBDatabase>((resolve, reject) => {
      const request = indexedDB.open('files', 1);
      request.onupgradeneeded = () => request.result.createObjectStore(STORE);
      request.onerror = () => reject(request.error);
      request.onsuccess = () => {
        request.result.onclose = forget;
        resolve(request.result);
      };
    }),
);

async function inStore<T>(
  mode: IDBTransactionMode,
  ask: (store: IDBObjectStore) => IDBRequest<T>,
): Promise<T> {
  const database = await open();
  return new Promise((resolve, reject) => {
    // "strict" reports the end only once the bytes are on the disk.
    const transaction = database.transaction(STORE, mode, { durability: 'strict' });
    const request = ask(transaction.objectStore(STORE));
    transaction.oncomplete = () => resolve(request.result);
    transaction.onabort = () => reject(transaction.error ?? request.error);
  });
}

/** Asks the browser, once, not to clear the app's pictures and rows when the disk runs full. */
let isKept: Promise<boolean> | undefined;
const keepStorage = () => (isKept ??= navigator.storage?.persist?.().catch(() => false));

export const blobStore = {
  get: (path: string) => inStore<Blob | undefined>('readonly', (store) => store.get(path)),
  async put(path: string, blob: Blob) {
    void keepStorage();
    await inStore('readwrite', (store) => store.put(blob, path));
  },
  remove: (path: string) => inStore('readwrite', (store) => store.delete(path)),
  paths: async () => (await inStore('readonly', (store) => store.getAllKeys())).map(String),
};
