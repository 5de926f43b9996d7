import type { Refusal } from '@/services/offline';
import { isRefusal } from '@/services/requests/failure';
import type { MarkingReply } from '@/store/types';

/** How a marking request ended; without a status there was no answer. */
export interface Outcome {
  status?: number;
  body?: unknown;
}

/** 'noVerdict': the service hasn't decided, so the capture is kept and sent again under its request id. */
type Verdict = 'accepted' | 'noVerdict' | Refusal;

const text = (value: unknown) => (typeof value === 'string' ? value : '');

/** The one judge of a marking, sent live or by the sync. */
export function judgeMarking({ status = 0, body }: Outcome): Verdict {
  // Whatever stands in for the service, a network's sign-in page or a proxy, doesn't answer with a record.
  if (typeof body !== 'object' || body === null || Array.isArray(body)) return 'noVerdict';
  const reply = body as Partial<Record<keyof MarkingReply | 'errorMessage', unknown>>;
  if (status >= 200 && status < 300) {
    const result = text(reply.status);
    if (result.includes('error')) return { message: text(reply.message), type: text(reply.type) };
    // A record that names no result may be anybody's: the capture is kept rather than lost.
    return result.includes('success') ? 'accepted' : 'noVerdict';
  }
  return isRefusal(status) ? { message: text(reply.errorMessage), type: '' } : 'noVerdict';
}
