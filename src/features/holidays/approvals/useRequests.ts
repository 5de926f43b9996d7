import { useEffect, useLayoutEffect, useMemo, useRef, useState } from 'react';
import { isLastPage, nextPageOf, type RequestStatus } from '@/features/approvals';
import { usePages } from '@/ui/kit/page/usePages';
import { createTurns } from './createTurns';
import { callApproveReject, getOptionalLeavesList } from './service';
import type { HolidayApprovalRecord, HolidayFilterData } from './types';

type Decided = Pick<HolidayApprovalRecord, 'approvedOn' | 'rejectedOn' | 'rejectComment'>;

/** The requests of a tab, as far as its filter lets them through. Those decided here stay, with their decision. */
export function useRequests() {
  const [question, setQuestion] = useState<{ status: RequestStatus; filter?: HolidayFilterData }>({ status: 'PENDING' });
  const [decided, setDecided] = useState<ReadonlyMap<string, Decided>>(new Map());
  /** What the next page is counted from. */
  const latest = useRef({ rows: [] as readonly HolidayApprovalRecord[], decided, question });
  const [turns] = useState(createTurns);

  async function loadPage(isFurther: boolean) {
    // The list asks for more while it's being drawn, a moment before its rows are noted here.
    await Promise.resolve();
    const { rows, decided: gone, question: asked } = latest.current;
    const isPending = asked.status === 'PENDING';
    const listed = isPending ? rows.filter(({ uuid }) => !gone.has(uuid)) : rows;
    const page = await getOptionalLeavesList(asked.status, isFurther ? nextPageOf(listed.length) : 1, asked.filter);
    return { rows: page.rows, hasMore: !isLastPage(page.sent) };
  }

  const { rows: loaded, onLoad, ...pages } = usePages((page) => (page === 1 ? loadPage(false) : turns.loadFurther(() => loadPage(true))));
  /** Once each: requests behind a decided one come again with the next page. */
  const rows = useMemo(
    () => [...new Map(loaded.map((row) => [row.uuid, decided.has(row.uuid) ? { ...row, ...decided.get(row.uuid) } : row])).values()],
    [loaded, decided],
  );
  useLayoutEffect(() => {
    latest.current = { rows, decided, question };
  });
  useEffect(() => onLoad(), [question, onLoad]);

  return {
    ...question,
    /** Asks afresh, also for the same. */
    show: setQuestion,
    list: {
      ...pages,
      rows,
      onLoad,
      onRefresh: onLoad,
    },
    async decide(uuid: string, status: 'APPROVED' | 'REJECTED', comment?: string) {
      const outcome = await turns.decide(async () => {
        const answer = await callApproveReject(uuid, status, comment);
        if ('error' in answer) return answer;
        const decision = status === 'APPROVED' ? { approvedOn: Date.now() } : { rejectedOn: Date.now(), rejectComment: comment };
        const next = new Map(latest.current.decided).set(uuid, decision);
        latest.current = { ...latest.current, decided: next };
        setDecided(next);
        return answer;
      });
      // Only the answer may have been lost, or somebody else was quicker.
      if ('error' in outcome) pages.onRefresh();
      return outcome;
    },
  };
}
