import { inTime } from './inTime';

interface Question extends RequestInit {
  /** In ms, the reading of the answer included. */
  limit: number;
}

/** Fetches from others than the firm's own services, which have the session's client. */
export function fetchInTime<Answer>(
  url: string,
  { limit, ...init }: Question,
  read: (answer: Response) => Answer | Promise<Answer>,
): Promise<Answer> {
  const aborter = new AbortController();
  const asking = fetch(url, { ...init, signal: aborter.signal }).then(read);
  return inTime(asking, limit).catch((error) => {
    aborter.abort();
    throw error;
  });
}
