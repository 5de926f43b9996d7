import { useEffect, useMemo, useRef } from 'react';

type Handlers<Request> = Record<'onOpen' | 'onApprove' | 'onReject', (request: Request) => void>;

/**
 * Gives functions that stay the same while the screen lives, so that a card is drawn again only when its request
 * changes.
 */
export function useCardHandlers<Request>(handlers: Handlers<Request>): Handlers<Request> {
  const latest = useRef(handlers);
  useEffect(() => {
    latest.current = handlers;
  });
  return useMemo(
    () => ({
      onOpen: (request) => latest.current.onOpen(request),
      onApprove: (request) => latest.current.onApprove(request),
      onReject: (request) => latest.current.onReject(request),
    }),
    [],
  );
}
