import { useEffect, useRef } from 'react';
import type { Unsubscribe } from '@/platform/types';

/** What one place changes and others show. */
export type Subject =
  | 'pendingCaptures'
  | 'refusedCaptures'
  | 'runningShift'
  | 'logs'
  | 'leaves'
  | 'holidays'
  | 'approvals'
  | 'team'
  | 'separations'
  | 'tickets'
  | 'declaration';

interface Reader {
  subject: Subject;
  reload(): unknown;
}

const readers = new Set<Reader>();

/** Says that whatever is shown of these subjects is out of date. */
export const tellChanged = (...subjects: Subject[]): void =>
  [...readers].filter(({ subject }) => subjects.includes(subject)).forEach(({ reload }) => reload());

export function onChange(subject: Subject, reload: () => unknown): Unsubscribe {
  const reader = { subject, reload };
  readers.add(reader);
  return () => void readers.delete(reader);
}

/**
 * Loads again when another screen has changed the subject, so that a list is up to date when the person comes back to
 * it.
 */
export function useReloadAfterChange(subject: Subject, reload: () => unknown): void {
  // In a `memo` component an effect event would keep calling the first `reload`.
  const latest = useRef(reload);
  useEffect(() => {
    latest.current = reload;
  }, [reload]);
  useEffect(() => onChange(subject, () => latest.current()), [subject]);
}
