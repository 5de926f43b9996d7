/*
 * Turns the page's parameters into what it starts from: a marking under way, or a shift that
 * already runs, with its elapsed time and choice. Parameters that were used before, or that hold
 * no readable running shift, give undefined.
 */
import type { Marking, StatusScreenParams } from '../marking/markings';
import type { ChosenForCapture, RunningShift, StatusPageData } from '../marking/types';
import { chosenFor, readRunning } from './pageRecords';

export type Opening = { marking: Marking } | { running: StatusPageData; elapsed: number; chosen: ChosenForCapture };

/**
 * Lives outside the component, so it still knows the keys after the page is left and opened again.
 */
const used = new Set<string>();

/**
 * A marking goes by its capture time, a running shift by site, shift and elapsed time, such as
 * "gate*day*3600000".
 */
const keyOf = (subject: Marking | RunningShift) =>
  'press' in subject
    ? String(subject.capture.capturedAt)
    : [subject.selectedSiteId, subject.selectedShiftId, subject.timerCount].join('*');

/** What the page opens with. Parameters count only once, as a browser's forward key brings old ones back. */
export function openingOf(params: Partial<StatusScreenParams>): Opening | undefined {
  const subject = params.attendanceData ?? ('otherData' in params ? params.otherData : undefined);
  if (!subject || used.has(keyOf(subject))) return undefined;
  used.add(keyOf(subject));
  if ('press' in subject) return { marking: subject };
  const running = readRunning(subject.statusPageData);
  return running && { running, elapsed: subject.timerCount, chosen: chosenFor(subject) };
}
