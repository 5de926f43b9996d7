/*
 * Holds which request is opened, which one waits for a comment and whether an approval is running,
 * and passes the decisions on to useRequests. Both requests are looked up through the list's rows.
 */
import { useState } from 'react';
import { tellLocked, useListed, type RequestStatus } from '@/features/approvals';
import { createEvent } from '@/services/events';
import { tellFailure } from '@/ui/kit/overlays/tellFailure';
import type { HolidayApprovalRecord } from './types';
import type { useRequests } from './useRequests';

export const tell = (event: string, status: RequestStatus = 'PENDING') =>
  createEvent(`ZV_tavrel_teams_tab_Optionalholiday_${event}`, { OptionalHolidayType: status, OptionalHolidayStatus: status });

/** Shows a request, approves it, or asks for a comment and rejects it. */
export function useDecision({ list, decide }: ReturnType<typeof useRequests>) {
  const [opened, open] = useListed(list.rows);
  const [rejected, askForComment] = useListed(list.rows);
  const [isApproving, setIsApproving] = useState(false);

  return {
    /** In the detail sheet. */
    opened,
    open,
    /** The request whose comment is being typed. */
    rejected,
    askForComment,
    isApproving,

    async approve(request: HolidayApprovalRecord) {
      tell('approved');
      if (request.isLocked) return tellLocked();
      // Called without a request before the wait, so the sheet doesn't stay open over a decision
      // under way.
      open();
      setIsApproving(true);
      const outcome = await decide(request.uuid, 'APPROVED');
      setIsApproving(false);
      if ('error' in outcome) tellFailure(outcome.error);
    },

    async reject(comment: string) {
      if (!rejected) return;
      tell('rejectedwithcomments');
      const outcome = await decide(rejected.uuid, 'REJECTED', comment);
      // After a failure the request is kept, so the comment can be sent again; the outcome goes
      // back to the caller, which can show the error.
      if (!('error' in outcome)) askForComment();
      return outcome;
    },
  };
}
