import { inTurn, isUnderWay } from './rating';
import { replacedRequesters } from './replacedRequesters';
import { isUndecided, updateTicket } from './requests';

/** Gives a ticket back to its requester, unless another tab has done so meanwhile. */
const restore = (id: number) =>
  inTurn(id, async () => {
    const replaced = (await replacedRequesters.read()).find((entry) => entry.id === id);
    if (replaced && !isUndecided(await updateTicket(id, { requester: replaced.requester }))) await replacedRequesters.drop(id);
  });

/** Does so for all tickets whose rating was cut short. */
export async function restoreRequesters(): Promise<void> {
  const cutShort = (await replacedRequesters.read()).filter(({ id }) => !isUnderWay(id));
  await Promise.all(cutShort.map(({ id }) => restore(id)));
}
