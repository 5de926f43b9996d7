import { connectivity } from '@/platform/connectivity';
import type { Unsubscribe } from '@/platform/types';
import { warn } from '@/platform/warn';
import { replacedRequesters } from './desk/replacedRequesters';

/** Gives tickets back to their requesters where a closed app or a lost network has cut a rating short. */
export async function giveTicketsBack(): Promise<void> {
  try {
    if ((await replacedRequesters.read()).length === 0) return;
    const { restoreRequesters } = await import('./desk/restoreRequesters');
    await restoreRequesters();
  } catch (error) {
    warn('Tickets could not be given back', error);
  }
}

/** Gives them back as soon as there is a network: a sign-out would delete the note of whose they are. */
export const watchCutRatings = (): Unsubscribe =>
  connectivity.subscribe(({ isInternetReachable }) => {
    if (isInternetReachable) void giveTicketsBack();
  });
