import type { Day, RosterAssignment } from '@/store/types';
import type { RosterSection } from './rosterData';

export type RosterRow = { id: string } & (
  | { kind: 'day'; date: Day }
  | { kind: 'assignment'; assignment: RosterAssignment & { siteName: string } }
  /** Stands for the rest of a day. */
  | { kind: 'more'; date: Day; count: number }
);

const shownAtFirst = 3;

/** The rows of the days, each day under its date and cut short unless it is the expanded one. */
export const rowsOf = (sections: readonly RosterSection[], expandSection: Day | ''): RosterRow[] =>
  sections.flatMap(({ date, data }) => {
    const shown = date === expandSection ? data : data.slice(0, shownAtFirst);
    const count = data.length - shown.length;
    return [
      { id: date, kind: 'day', date },
      ...shown.map((assignment, index): RosterRow => ({ id: `${date} ${index}`, kind: 'assignment', assignment })),
      ...(count ? [{ id: `${date} more`, kind: 'more' as const, date, count }] : []),
    ];
  });
