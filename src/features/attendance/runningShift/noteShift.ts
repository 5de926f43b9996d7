import { crashReports } from '@/platform/crashReports';
import { toUtcText } from '@/services/dates';
import { closeSession, openSession } from '../marking/openSession';
import type { Capture, ChosenForCapture, FaceMarkResult, StatusPageData } from '../marking/types';
import { startedPage } from './pageRecords';

type ShiftChange = { state: 'started'; page: StatusPageData } | { state: 'ended' } | { state: 'refused' };

/** What the first face's result means for the shift. The service knows best whether a marking opened or closed it. */
export function changeMadeBy(result: FaceMarkResult | undefined, isEnd: boolean): ShiftChange['state'] {
  if (!result || result.outcome === 'refused') return 'refused';
  const closesIt = result.reply?.state ? result.reply.state === 'LOGOUT' : isEnd;
  return closesIt ? 'ended' : 'started';
}

/** Notes on the phone which shift a capture has started or ended. */
export async function noteShift(
  capture: Capture | undefined,
  chosen: ChosenForCapture,
  result: FaceMarkResult | undefined,
  isEnd: boolean,
): Promise<ShiftChange> {
  const state = changeMadeBy(result, isEnd);
  if (!capture || !result || state === 'refused') return { state: 'refused' };
  const time = toUtcText(capture.capturedAt);
  if (state === 'ended') {
    await closeSession(time).catch(crashReports.captureException);
    return { state };
  }
  const { siteId, shiftId } = capture;
  const page = startedPage(chosen, capture, result);
  await openSession({ loginTime: time, siteId, shiftId, page }).catch(crashReports.captureException);
  return { state, page };
}
