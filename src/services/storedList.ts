import { createQueue } from '@/platform/queue';
import { keyValueStore, type StoredKey } from '@/platform/storage';
import { warn } from '@/platform/warn';
import { readEntries } from './requests';

/** A list that the device keeps; an unreadable one counts as empty. */
export async function readStored(key: StoredKey): Promise<unknown[]> {
  try {
    const list: unknown = JSON.parse((await keyValueStore.getItem(key)) ?? '[]');
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}

/** Tasks that are stored until they are done, so that the next start of the app can finish them. */
export function createStoredList<Entry extends { id: string | number }>(key: StoredKey, ...needed: (keyof Entry)[]) {
  /** Each writer changes the whole list. */
  const inTurn = createQueue();
  const read = async () => readEntries<Entry>(await readStored(key), 'id', ...needed);
  const change = (id: Entry['id'], ...added: Entry[]) =>
    inTurn(async () => {
      const list = [...(await read()).filter((entry) => entry.id !== id), ...added];
      await (list.length > 0 ? keyValueStore.setItem(key, JSON.stringify(list)) : keyValueStore.removeItem(key));
    }).catch((error) => warn(`The stored list ${key} could not be changed`, error));
  return {
    read: () => inTurn(read),
    keep: (entry: Entry) => change(entry.id, entry),
    drop: (id: Entry['id']) => change(id),
  };
}
