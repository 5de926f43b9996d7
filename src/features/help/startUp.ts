import { connectivity } from '@/platform/connectivity';
import type { Unsubscribe } from '@/platform/types';
import { replacedRequesters } from './desk/replacedRequesters';

/** Sets the requesters back of tickets whose rating was cut short by a closed app or a lost network. */
export async function giveTicketsBack(): Promise<void> {
  try {
    if ((await replacedRequesters.read()).length === 0) return;
    const { restoreRequesters } = await import('./desk/restoreRequesters');
    await restoreRequesters();
  } catch (error) {
    console.warn('Tickets could not be given back', (error as Error).message);
  }
}

/** Does so with the first network, as a sign-out would delete the stored requesters. */
export const watchCutRatings = (): Unsubscribe =>
  connectivity.subscribe(({ isInternetReachable }) => {
    if (isInternetReachable) void giveTicketsBack();
  });
