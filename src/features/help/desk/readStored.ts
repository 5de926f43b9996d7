import { keyValueStore } from '@/platform/storage';

/** A list that the device keeps; an unreadable one counts as empty. */
export async function readStored(key: string): Promise<unknown[]> {
  try {
    const list: unknown = JSON.parse((await keyValueStore.getItem(key)) ?? '[]');
    return Array.isArray(list) ? list : [];
  } catch {
    return [];
  }
}
