import type { Proof } from '@/services/requests';
import { pageSize, type RequestPage } from './requestPages';
import type { RequestDecision } from './useRequests';

type Outcome = RequestDecision['status'];

const outcomes: readonly Outcome[] = ['APPROVED', 'REJECTED'];

interface Lists<Request> {
  /** A page of the requests that were decided so. */
  askDecided: (status: Outcome, page: number) => Promise<RequestPage<Request>>;
  /** Why a request was refused. */
  commentOf: (request: Request) => string | undefined;
}

/**
 * Looks a request up in the lists of decided ones. They don't tell who has decided it: a decision counts as arrived
 * when the request is decided so, by whomever. Decided otherwise, it was a colleague's decision, which stands.
 */
export const proofOfDecision = <Request extends { uuid: string }>(
  { askDecided, commentOf }: Lists<Request>,
  { uuid }: Request,
  { status, comment }: RequestDecision,
): Proof<{ status?: Outcome }> => {
  async function find(outcome: Outcome) {
    for (let page = 1; ; page += 1) {
      const { rows, sent } = await askDecided(outcome, page);
      const found = rows.find((request) => request.uuid === uuid);
      if (found) return { status: outcome, comment: outcome === 'REJECTED' ? commentOf(found)?.trim() : '' };
      if (sent.length < pageSize) return undefined;
    }
  }
  return {
    sent: { status, comment: comment.trim() },
    read: async () => (await Promise.all(outcomes.map(find))).find(Boolean) ?? {},
    isSettled: (held) => held.status !== undefined,
  };
};
