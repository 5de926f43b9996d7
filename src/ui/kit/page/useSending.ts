import { useRef, useState } from 'react';
import type { Outcome } from '@/services/requests';

/** Gives the outcome of the load that sends; `{ error }` may also hold a text for the person. */
export type Send = () => Promise<Outcome<unknown> | void>;

/** Sends once, however often the button is pressed, and keeps why it failed until the next try: `<Refusal />` shows it. */
export function useSending(onSubmit: Send) {
  const [isSending, setIsSending] = useState(false);
  const [failure, setFailure] = useState<unknown>();
  const isOnItsWay = useRef(false);

  async function send() {
    if (isOnItsWay.current) return;
    isOnItsWay.current = true;
    setIsSending(true);
    setFailure(undefined);
    try {
      const outcome = await onSubmit();
      if (outcome && 'error' in outcome) setFailure(outcome.error);
    } catch (error) {
      setFailure(error);
    }
    isOnItsWay.current = false;
    setIsSending(false);
  }
  return { isSending, failure, send };
}
