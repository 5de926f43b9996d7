import type { ProbeSettings } from './types';

/** Whether the internet can be reached: only status 204 counts, not the page of a hotel's network. */
export async function probe({ url, timeout }: ProbeSettings, aborter: AbortController): Promise<boolean> {
  const timer = setTimeout(() => aborter.abort(), timeout);
  try {
    const answer = await fetch(url, { cache: 'no-store', credentials: 'omit', signal: aborter.signal });
    return answer.status === 204;
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
}
