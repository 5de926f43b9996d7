import type { CaptureEvent } from '@/platform/camera';
import { crashReports } from '@/platform/crashReports';
import { toUtcText } from '@/services/dates';
import { readCapture } from '../marking/capture';
import { closeSession, openSession } from '../marking/openSession';
import { sendPhotoWithSiteShiftDetails } from '../marking/sender';
import type { Capture, ChosenForCapture, FaceMarkResult, StatusPageData } from '../marking/types';
import { refusedPage, startedPage } from './pageRecords';

export type ShiftOutcome =
  | { state: 'started'; page: StatusPageData; results: FaceMarkResult[] }
  | { state: 'ended'; results: FaceMarkResult[] }
  /** The page tells of a refused start; after a refused end the shift goes on. */
  | { state: 'refused'; page: StatusPageData; results: FaceMarkResult[] };

/** What the first face's result means for the shift. The service knows best whether a marking opened or closed it. */
export function judgeShift(result: FaceMarkResult | undefined, isEnd: boolean): ShiftOutcome['state'] {
  if (!result || result.outcome === 'refused') return 'refused';
  const closesIt = result.reply?.state ? result.reply.state === 'LOGOUT' : isEnd;
  return closesIt ? 'ended' : 'started';
}

/** Nothing came out of it for a person who has signed out meanwhile. */
async function send(
  capture: Capture | undefined,
  chosen: ChosenForCapture,
  isEnd: boolean,
): Promise<ShiftOutcome | undefined> {
  const { siteName, shiftName, roleId } = chosen;
  const results = capture
    ? await sendPhotoWithSiteShiftDetails({ ...capture, siteName, shiftName, roleSiteMapId: roleId })
    : [];
  if (capture && !results.length) return undefined;
  const state = judgeShift(results[0], isEnd);
  if (!capture || state === 'refused') return { state: 'refused', page: refusedPage(chosen, results[0]), results };

  const { siteId, shiftId } = capture;
  const time = toUtcText(capture.capturedAt);
  if (state === 'ended') {
    await closeSession(time).catch(crashReports.captureException);
    return { state, results };
  }
  const page = startedPage(chosen, capture, results[0]);
  await openSession({ loginTime: time, siteId, shiftId, page }).catch(crashReports.captureException);
  return { state, page, results };
}

let last: { capture: string; outcome: Promise<ShiftOutcome | undefined> } | undefined;

/** Settles when no capture is being sent and the phone has noted what became of the last one. */
export const whenMarked = async (): Promise<void> => void (await last?.outcome);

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
    last = { capture, outcome };
  }
  return last.outcome;
}
