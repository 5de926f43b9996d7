import type { DeepLinkEvent } from './types';

/** What a link of one of these hosts says, given plainly or inside the browser version's address; null for any other. */
export function linkEvent(address: string, hosts: readonly string[]): DeepLinkEvent | null {
  if (!URL.canParse(address)) return null;
  const { hostname, searchParams } = new URL(address);
  if (hosts.includes(hostname)) {
    return { uri: address, error: null, params: { ...Object.fromEntries(searchParams), '+clicked_branch_link': true } };
  }
  const carried = searchParams.get('link');
  return carried ? linkEvent(carried, hosts) : null;
}
