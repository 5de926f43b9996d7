import type { CaptureEvent } from '@/platform/camera';
import { crashReports } from '@/platform/crashReports';
import { readCapture } from '../marking/capture';
import { followMarking } from '../marking/markings';
import { readLoginTime } from '../marking/openSession';
import { sendPhotoWithSiteShiftDetails } from '../marking/sender';
import type { Capture, ChosenForCapture, FaceMarkResult, StatusPageData } from '../marking/types';
import { noteShift } from './noteShift';
import { refusedPage } from './pageRecords';

export type ShiftOutcome =
  | { state: 'started'; page: StatusPageData; results: FaceMarkResult[] }
  | { state: 'ended'; results: FaceMarkResult[] }
  /** The page tells of a refused start; after a refused end the shift goes on. */
  | { state: 'refused'; page: StatusPageData; results: FaceMarkResult[] };

/** Nothing came out of it for a person who has signed out meanwhile. */
async function send(
  capture: Capture | undefined,
  chosen: ChosenForCapture,
  isEnd: boolean,
): Promise<ShiftOutcome | undefined> {
  const { siteName, shiftName, roleId } = chosen;
  const loginTime = isEnd ? await readLoginTime() : undefined;
  const results = capture
    ? await sendPhotoWithSiteShiftDetails({ ...capture, siteName, shiftName, roleSiteMapId: roleId, loginTime })
    : [];
  if (capture && !results.length) return undefined;
  const change = await noteShift(capture, chosen, results[0], isEnd);
  if (change.state !== 'refused') return { ...change, results };
  return { ...change, page: refusedPage(chosen, results[0]), results };
}

let last: { capture: string; outcome: Promise<ShiftOutcome | undefined> } | undefined;

/**
 * Sends a capture that starts or ends a shift, and notes the outcome, also when the page is left meanwhile. Whoever asks
 * again for the same capture gets the same outcome.
 */
export function markShift(event: CaptureEvent, chosen: ChosenForCapture, isEnd: boolean): Promise<ShiftOutcome | undefined> {
  const capture = JSON.stringify(event);
  if (last?.capture !== capture) {
    const outcome = send(readCapture(event), chosen, isEnd).catch((error): ShiftOutcome => {
      crashReports.captureException(error);
      return { state: 'refused', page: refusedPage(chosen), results: [] };
    });
    last = { capture, outcome: followMarking(outcome) };
  }
  return last.outcome;
}
