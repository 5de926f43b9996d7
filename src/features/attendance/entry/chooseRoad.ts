import type { Log, SiteLogs } from '@/store/types';
import { isOpen } from '../marking/openSession';
import type { OpenSession } from '../marking/types';
import type { PhoneRecord } from './phoneRecord';

export type Road =
  /** No shift runs: one may be started. */
  | { to: 'marking' }
  /** A shift runs by the phone's own record. */
  | { to: 'stored'; session: OpenSession }
  /** A shift runs by the service's logs. */
  | { to: 'logged'; siteLogs: SiteLogs; log: Log };

interface Knowledge {
  /** Null without an answer of the service. */
  logs: readonly SiteLogs[] | null;
  record: PhoneRecord;
  /** The service doesn't know the phone's last capture yet. */
  isUnheard: boolean;
}

/** The service decides, unless it said nothing or hasn't heard of what the phone knows. */
export function chooseRoad({ logs, record: { session }, isUnheard }: Knowledge): Road {
  if (!logs?.length || isUnheard) return session?.page ? { to: 'stored', session } : { to: 'marking' };
  for (const siteLogs of logs) {
    const log = siteLogs.logs?.find(({ loginTime, logoutTime }) => !logoutTime && isOpen(loginTime));
    if (log) return { to: 'logged', siteLogs, log };
  }
  return { to: 'marking' };
}
