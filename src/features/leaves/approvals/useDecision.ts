import { tellLocked } from '@/features/approvals';
import { tapGuard } from '@/platform/tapGuard';
import { readDate } from '@/services/dates';
import { useAppDispatch } from '@/store';
import { useIsLoading } from '@/store/selectors';
import { tellFailure } from '@/ui/kit/overlays/tellFailure';
import { approveRejectLeave, type LeaveDecision } from './service';
import type { LeaveApprovalRecord } from './types';
import { useApprovalEvents } from './useApprovalEvents';
import { useListedRequest } from './useListedRequest';

const dayText = (day: string) => readDate(day)?.format('DD MMM YYYY') ?? '';

const decisionFor = (request: LeaveApprovalRecord, status: LeaveDecision['status'], reason = ''): LeaveDecision => ({
  employeeName: request.empData?.nameInLowerCase ?? '',
  leaveAppliedIds: [request.uuid],
  leaveDate: `${dayText(request.startDate)} - ${dayText(request.endDate)}`,
  reason: reason.trim(),
  status,
});

/**
 * Approves a request, or asks for a comment and rejects it. One at a time. After a failure the list is asked again:
 * only the answer may have been lost, or somebody else was quicker.
 */
export function useDecision(askAgain: () => void) {
  const dispatch = useAppDispatch();
  const events = useApprovalEvents();
  const isDeciding = useIsLoading('leaves', 'leaveApproveReject');
  const [rejected, setRejected] = useListedRequest();

  async function decide(decision: LeaveDecision) {
    tapGuard.start(); // a second tap would decide the same request again
    const outcome = await dispatch(approveRejectLeave(decision));
    if ('error' in outcome) askAgain();
    return outcome;
  }

  return {
    isDeciding,
    /** The request whose comment is being typed. */
    rejected,
    reject: setRejected,
    closeComment: () => setRejected(undefined),

    async approve(request: LeaveApprovalRecord, isInDetail: boolean) {
      events.ofRequest(isInDetail ? 'detailed_approve_request' : 'approve_request', request);
      if (request.isLocked) return tellLocked();
      const outcome = await decide(decisionFor(request, 'APPROVED'));
      if ('error' in outcome) tellFailure(outcome.error);
    },

    async sendRejection(comment: string, isInDetail: boolean) {
      if (!rejected) return;
      events.ofRequest(isInDetail ? 'detailed_reject_request' : 'reject_request', rejected);
      const outcome = await decide(decisionFor(rejected, 'REJECTED', comment));
      if (!('error' in outcome)) setRejected(undefined);
      return outcome;
    },
  };
}
