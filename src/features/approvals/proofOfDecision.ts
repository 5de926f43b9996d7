import type { Proof } from '@/services/requests';
import { pageSize, type RequestPage } from './requestPages';

/** A decided request has left the list of those that wait. Somebody else can have decided it, so a refusal stands. */
export const proofOfDecision = <Request extends { uuid: string }>(
  askWaiting: (page: number) => Promise<RequestPage<Request>>,
  { uuid }: Request,
): Proof => ({
  sent: { isWaiting: false },
  async read() {
    for (let page = 1; ; page += 1) {
      const { rows, sent } = await askWaiting(page);
      if (rows.some((request) => request.uuid === uuid)) return { isWaiting: true };
      if (sent.length < pageSize) return { isWaiting: false };
    }
  },
  takesRefusal: true,
});
