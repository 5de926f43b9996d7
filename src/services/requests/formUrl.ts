import { store } from '@/store';

/** Adds the user's client to an address. The fallback serves before the user record is in the store. */
export function formUrl(url: string, fallbackClientId: string | number | null = null): string {
  const clientId = store.getState().user.userData.deployedTo?.[0]?.client ?? fallbackClientId;
  if (clientId === null || clientId === '') return url;
  return `${url}${url.includes('?') ? '&' : '?'}clientId=${clientId}`;
}
