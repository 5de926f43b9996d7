import { store } from '@/store';
import { selectClientId } from '@/store/selectors';

/** Adds the user's client to an address. The fallback serves before the user record is in the store. */
export function formUrl(url: string, fallbackClientId: string | number | null = null): string {
  const clientId = selectClientId(store.getState()) ?? fallbackClientId;
  if (clientId === null || clientId === '') return url;
  return `${url}${url.includes('?') ? '&' : '?'}clientId=${clientId}`;
}
