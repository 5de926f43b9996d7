import { keyValueStore } from '@/platform/storage';
import { readList } from '@/services/requests';

/** A list that the device keeps, without its odd entries; an unreadable one counts as empty. */
export async function readStored<Entry extends { id: number }>(key: string, ...needed: (keyof Entry)[]): Promise<Entry[]> {
  try {
    return readList<Entry>(JSON.parse((await keyValueStore.getItem(key)) ?? '[]'), 'id', ...needed);
  } catch {
    return [];
  }
}
