import { config } from '@/platform/config';
import { runAlone } from '@/platform/tabs';
import { holds } from '@/services/requests';
import { replacedRequesters } from './replacedRequesters';
import { rateTicket, updateTicket, type Rating, type Requester } from './requests';

/** Takes the person's place while a ticket is rated: only its requester can do that, and the app has no key but this one's. */
const persona: Requester = { name: 'QeltuSupport', email: config.ZENDESK_SUPPORT_MAILBOX };

const refused = { data: null, error: 'Error updating rating!' };

/**
 * In ms before each try. The help desk mails its answers to the requester, so the right one has to be set again even
 * after failures.
 */
const pauses = [0, 1000, 3000];

async function putBack(id: number, requester: Requester) {
  let result: Awaited<ReturnType<typeof updateTicket>> | undefined;
  for (const pause of pauses) {
    await new Promise((resolve) => setTimeout(resolve, pause));
    result = await updateTicket(id, { requester });
    if (result.data) {
      await replacedRequesters.drop(id);
      break;
    }
  }
  return result!;
}

const underWay = new Set<number>();

export const isUnderWay = (id: number) => underWay.has(id);

/** Keeps the app's other tabs from changing a ticket's requester at the same time. */
export const inTurn = <Result>(id: number, work: () => Promise<Result>) => runAlone(`requester of ticket ${id}`, work);

/**
 * Makes the support persona the ticket's requester, rates it, and sets the requester back, also after a failure. A call
 * without an answer may have arrived: the ticket is read again to find out. `isRated` tells whether the rating was
 * accepted, and `onCompletion` runs only then.
 */
export async function rateTicketViaReqesterSwitch(id: number, rating: Rating, requester: Requester, onCompletion: () => void) {
  if (!requester.email) return { ...refused, isRated: false };
  underWay.add(id);
  const { rated, restored } = await inTurn(id, async () => {
    await replacedRequesters.keep({ id, requester });
    const switched = await updateTicket(id, { requester: persona });
    const answer = switched.data && (await rateTicket(id, rating, config.ZENDESK_DUMMY_USER_TOKEN));
    return { rated: answer, restored: await putBack(id, requester) };
  });
  underWay.delete(id);
  const isRated = !!rated && (!!rated.data || holds(restored.data?.ticket, rating));
  if (!isRated) return { ...refused, isRated };
  onCompletion();
  return { ...restored, isRated: true };
}
