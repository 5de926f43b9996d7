import { useRef, useState } from 'react';
import type { Outcome } from '@/services/requests';
import { session } from '@/session';
import { tellFailure } from '../overlays/tellFailure';
import { useIsHere } from '../useIsHere';

/** Gives the outcome of the load that sends; `{ error }` may also hold a text for the person. */
export type Send = () => Promise<Outcome<unknown> | void>;

/**
 * Sends once, however often the button is pressed, and keeps the failure until the next try: `<Refusal />` shows it.
 * Who has left the page meanwhile gets a dialog instead.
 */
export function useSending(onSubmit: Send) {
  const isHere = useIsHere();
  const [isSending, setIsSending] = useState(false);
  const [failure, setFailure] = useState<unknown>();
  const isOnItsWay = useRef(false);
  const fail = (error: unknown) => (isHere() ? setFailure(error) : tellFailure(error));

  async function send() {
    if (isOnItsWay.current) return;
    isOnItsWay.current = true;
    setIsSending(true);
    setFailure(undefined);
    try {
      const outcome = await session.during(onSubmit());
      if (outcome && 'error' in outcome) fail(outcome.error);
    } catch (error) {
      fail(error);
    }
    isOnItsWay.current = false;
    setIsSending(false);
  }
  return { isSending, failure, send };
}
