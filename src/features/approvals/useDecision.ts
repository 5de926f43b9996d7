import { useState } from 'react';
import { tapGuard } from '@/platform/tapGuard';
import { setKeyTranslate } from '@/languages';
import { showAlertMessage } from '@/ui/kit/overlays/showAlertMessage';
import { tellFailure } from '@/ui/kit/overlays/tellFailure';
import { tellGoesOn } from '@/ui/kit/overlays/tellGoesOn';
import type { RequestDecision, useRequests } from './useRequests';

interface Decidable {
  uuid: string;
  /** Too late to be approved; it can still be rejected. */
  isLocked?: boolean;
}

const tellLocked = () =>
  showAlertMessage(
    setKeyTranslate('fendra_app.document_center.error'),
    setKeyTranslate('fendra_app.optional_holiday.locked_error_message'),
  );

type Requests<Request extends Decidable> = Pick<ReturnType<typeof useRequests<Request, unknown>>, 'decide'>;

/** Approves a request, or asks for a comment and rejects it. One at a time. */
export function useDecision<Request extends Decidable>({ decide }: Requests<Request>) {
  const [rejected, askForComment] = useState<Request>();
  const [sent, setSent] = useState<RequestDecision['status']>();
  const isDeciding = sent !== undefined;

  const send: typeof decide = async (request, decision) => {
    tapGuard.start(); // a double tap would decide the same request again
    setSent(decision.status);
    const outcome = await decide(request, decision);
    setSent(undefined);
    return outcome;
  };
  /** The next decision waits for the last one's answer. */
  const isFree = () => {
    if (isDeciding) tellGoesOn();
    return !isDeciding;
  };

  return {
    isDeciding,
    isApproving: sent === 'APPROVED',
    /** The request whose comment is being typed. It may leave the list meanwhile: the comment and its failure stay. */
    rejected,
    askForComment: (request?: Request) => (!request || isFree()) && askForComment(request),

    async approve(request: Request) {
      if (!isFree()) return;
      if (request.isLocked) return tellLocked();
      const outcome = await send(request, { status: 'APPROVED', comment: '' });
      if ('error' in outcome) tellFailure(outcome.error);
    },

    async reject(comment: string) {
      if (!rejected) return;
      const outcome = await send(rejected, { status: 'REJECTED', comment });
      if (!('error' in outcome)) askForComment(undefined);
      return outcome;
    },
  };
}
