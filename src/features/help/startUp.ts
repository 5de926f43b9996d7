import { connectivity } from '@/platform/connectivity';
import type { Unsubscribe } from '@/platform/types';
import { replacedRequesters } from './desk/replacedRequesters';

/** Gives tickets back whose rating was cut short: the app was closed, or the network gone. */
export async function giveTicketsBack(): Promise<void> {
  try {
    if ((await replacedRequesters.read()).length === 0) return;
    const { restoreRequesters } = await import('./desk/restoreRequesters');
    await restoreRequesters();
  } catch (error) {
    console.warn('Tickets could not be given back', (error as Error).message);
  }
}

/** With the first network, as a sign-out forgets whose they are. */
export const watchCutRatings = (): Unsubscribe =>
  connectivity.subscribe(({ isInternetReachable }) => {
    if (isInternetReachable) void giveTicketsBack();
  });
