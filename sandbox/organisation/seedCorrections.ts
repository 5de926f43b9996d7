/*
 * Attaches change requests to logs that already exist, so it has to run after the usual logs are
 * made. Each seed names a person and a day; addCorrections finds the log by its id, and
 * changeTimes works out the times proposed for it. The logs are changed in place and the same
 * array is returned.
 */
import { addDays, minutes, timeOn, type Day } from './days';
import type { Correction, Log, LogTimes } from './logTypes';
import { shiftOf, shiftTimes } from './sites';

type Seed = [
  person: string,
  daysAgo: number,
  reason: string,
  change: { minutesLater?: number; shiftId?: string; roleId?: string } | 'DELETE',
  more?: Partial<Correction>,
];

/**
 * Changes the kind alone; such a correction still waits for Ravi unless waitsFor is given too.
 */
const byTara = { kind: 'supervisorRegularisation' } as const;

/** Logs of usual days that somebody wants changed. They wait for Ravi unless said; with others' they fill two pages. */
const seeds: Seed[] = [
  ['m4', 6, 'early out', { minutesLater: -60 }],
  ['joseph', 6, 'others', { roleId: 'role-supervisor' }, { othersRemark: 'Stood in for Tara' }],
  ['m3', 6, 'non-production day', 'DELETE'],
  ['m6', 6, 'network issue', { minutesLater: 45 }],
  ['tara', 7, 'On-duty', { minutesLater: 90 }],
  ['karan', 7, 'device not working', { shiftId: 'shift-north-day' }],
  ['m5', 7, 'missed out punch', { minutesLater: 30 }],
  ['m4', 8, 'late employee registration', { shiftId: 'shift-north-night', roleId: 'role-supervisor' }],
  ['priya', 8, 'medical emergency', { minutesLater: -120 }],
  ['m3', 9, 'missed in and out punch', { minutesLater: 15 }],
  ['m6', 9, 'Transport strike', { minutesLater: -30 }],
  ['joseph', 10, 'network issue', { minutesLater: 60 }],
  ['m2', 6, 'early out', { minutesLater: -60 }, byTara],
  ['ravi', 6, 'On-duty', { minutesLater: 60 }, { waitsFor: 'emp-meera' }],
  [
    'm1', 8, 'missed out punch', { minutesLater: 60 },
    { ...byTara, waitsFor: 'emp-meera', escalatedByName: 'Ravi Menon', escalateComment: 'He was there until nine' },
  ],
];

function changeTimes({ siteId, shiftId, start, end = start, roleId }: Log, day: Day, change: Exclude<Seed[3], 'DELETE'>): LogTimes {
  // What remains in others is the new shiftId or roleId, if the seed has one.
  const { minutesLater = 0, ...others } = change;
  const shift = shiftOf(change.shiftId);
  // Later spreads win. With 60 minutes less, an end at 18:00 becomes 17:00; with a new shift, its
  // own start and end replace both times, so minutesLater has no effect beside a shiftId.
  return { siteId, shiftId, start, end: end + minutes(minutesLater), roleId, ...(shift && shiftTimes(shift, day)), ...others };
}

/** Lets the seeded corrections wait. A day on which nobody worked has none. */
export function addCorrections(logs: Log[], today: Day): Log[] {
  for (const [person, daysAgo, reason, change, more] of seeds) {
    const day = addDays(today, -daysAgo);
    // Must match the ids that usualLog builds. Exceptional days have ids of their own, such as
    // log-m1-1, and aren't found here.
    const log = logs.find(({ id }) => id === `log-${person}-${day}`);
    if (!log) continue;
    // The fields of the seed come last and override these defaults, as when m1's request waits for
    // emp-meera instead of emp-ravi.
    log.correction = {
      action: change === 'DELETE' ? 'DELETE' : 'UPDATE',
      kind: 'employeeRegularisation',
      status: 'AWAITING_APPROVAL',
      reason,
      othersRemark: '',
      modifiedOn: timeOn(addDays(day, 1), 9),
      waitsFor: 'emp-ravi',
      proposal: change === 'DELETE' ? undefined : changeTimes(log, day, change),
      ...more,
    };
  }
  return logs;
}
