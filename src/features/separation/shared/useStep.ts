import { setKeyTranslate } from '@/languages';
import { dialogs } from '@/platform/dialogs';
import { failureMessage, wordsOf } from '@/services/requests';
import { session } from '@/session';
import { lateStepText } from '@/ui/kit/feedback/explainFailure';
import { useSending } from '@/ui/kit/page/useSending';
import { RefusedStep } from './RefusedStep';

const generalFailure = 'Something went wrong. Please try again later!';

interface StepOptions {
  /** Shows what the service says of a refusal. */
  tellsReason?: boolean;
  failureText?: string;
  /**
   * Runs at the end, also after a failure, as the step may have arrived: loads again what is shown. Any navigation
   * belongs here too.
   */
  onEnd: (isTaken: boolean) => unknown;
}

/** Takes a step of a separation once, however often it is pressed, and tells when it fails. */
export function useStep(take: () => Promise<unknown>, { tellsReason, failureText = generalFailure, onEnd }: StepOptions) {
  const { isSending, send } = useSending(async () => {
    let isTaken = true;
    try {
      await session.during(take());
    } catch (error) {
      isTaken = false;
      const lateText = lateStepText(failureMessage(error));
      const reason = lateText ? setKeyTranslate(lateText) : error instanceof RefusedStep && error.message;
      dialogs.toast(reason || (tellsReason && wordsOf(error)) || failureText);
    }
    await onEnd(isTaken);
  });
  return { isBusy: isSending, start: () => void send() };
}
