import { dialogs } from '@/platform/dialogs';
import { answerOf } from '@/services/requests';
import { useSending } from '@/ui/kit/page/useSending';

const generalFailure = 'Something went wrong. Please try again later!';

interface StepOptions {
  /** Shows what the service says of a refusal. */
  tellsReason?: boolean;
  failureText?: string;
  /** Runs at the end, also of a step that has failed: it may have arrived. */
  onEnd?: () => unknown;
}

/** Takes a step of a separation once, however often it is pressed, and tells when it fails. */
export function useStep(take: () => Promise<unknown>, { tellsReason, failureText = generalFailure, onEnd }: StepOptions = {}) {
  const { isSending, send } = useSending(async () => {
    try {
      await take();
    } catch (error) {
      const reason = tellsReason && (answerOf(error)?.data as { errorMessage?: string } | undefined)?.errorMessage;
      dialogs.toast(typeof reason === 'string' && reason ? reason : failureText);
    }
    onEnd?.();
  });
  return { isBusy: isSending, start: () => void send() };
}
