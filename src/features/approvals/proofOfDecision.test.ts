/*
 * Checks how a change whose answer got lost is judged by looking the request up in the lists of
 * decided ones. Each case fills those lists, lets the sending fail and compares the end: "done",
 * or the message that the manager would read.
 */
import { alreadyDecided, failureMessage, sendChange } from '@/services/requests';
import { http } from '@/session';
import { proofOfDecision } from './proofOfDecision';
import type { RequestDecision } from './useRequests';

interface Leave {
  uuid: string;
  why?: string;
}

/**
 * Full pages of strangers: `others(10)` gives leave-10 to leave-19. Two of them put asha on page
 * 3, so the search must go past two full pages.
 */
const others = (from: number) => Array.from({ length: 10 }, (_, index): Leave => ({ uuid: `leave-${from + index}` }));
const approve: RequestDecision = { status: 'APPROVED', comment: '' };
/**
 * The space at the end checks that comments are compared trimmed.
 */
const reject: RequestDecision = { status: 'REJECTED', comment: 'Too many ' };
const asha: Leave = { uuid: 'asha' };

it.each<[string, RequestDecision, Partial<Record<RequestDecision['status'], Leave[]>>, string]>([
  ['approved, far down the list', approve, { APPROVED: [...others(0), ...others(10), asha] }, 'done'],
  ['refused by a colleague', approve, { REJECTED: [asha] }, alreadyDecided],
  ['refused with these words', reject, { REJECTED: [{ ...asha, why: 'Too many' }] }, 'done'],
  ['refused with other words', reject, { REJECTED: [{ ...asha, why: 'Too late' }] }, alreadyDecided],
  ['nowhere among the decided ones', approve, {}, 'Network Error'],
])('a decision without an answer has arrived, or not, when the request is %s', async (_, decision, lists, expected) => {
  // Fails the first request only.
  jest.spyOn(http, 'request').mockRejectedValueOnce(new Error('Network Error'));
  const proof = proofOfDecision(
    {
      async askDecided(status, page) {
        // A status that the case doesn't list has an empty first page, which ends the search
        // there.
        const rows = (lists[status] ?? []).slice((page - 1) * 10, page * 10);
        return { rows, sent: rows };
      },
      commentOf: ({ why }) => why,
    },
    asha,
    decision,
  );
  expect(await sendChange({ url: 'https://x.test' }, proof).then(() => 'done', failureMessage)).toBe(expected);
});
