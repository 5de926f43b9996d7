import { setKeyTranslate } from '@/languages';
import type { AppThunk } from '@/store';
import type { Site } from '@/store/types';
import { TimerForMarkAttendance, timerBoundForMarkAttendanceLimit } from '../marking/cooldown';
import { noteSelfMarking, readOpenSession } from '../marking/openSession';
import type { FaceMarkResult, LiveCapture, OpenSession } from '../marking/types';
import { noteShift } from '../runningShift/noteShift';

/**
 * The service ends the shift that runs, else it starts one. That may have changed while the camera was open: then the
 * capture would do the opposite of what was meant, and the refusal says why it isn't sent.
 */
export async function checkMeaning(isEnd: boolean): Promise<{ running?: OpenSession; refusal?: string }> {
  try {
    const running = await readOpenSession();
    if (Boolean(running) === isEnd) return { running };
  } catch (error) {
    console.warn('The running shift could not be read', (error as Error).message);
    return {};
  }
  const reason = isEnd ? 'fendra_app.tavrel_revamp.rejected_logs_text' : 'fendra_app.login_status.already_logged_in';
  return { refusal: setKeyTranslate(reason) };
}

const chosenFor = ({ siteId, siteName, shiftId, shiftName, roleSiteMapId }: LiveCapture, site: Partial<Site>) => ({
  siteName,
  siteAddress: site.address ?? '',
  shiftName,
  roleName: site.suggestedRoles?.find(({ _id }) => _id === roleSiteMapId)?.roleName ?? '',
  roleId: roleSiteMapId,
  selectedSiteId: siteId,
  selectedShiftId: shiftId,
});

/** Notes what a marking for oneself has made of the shift, and holds the next one back for a while. */
export const noteOwnMarking =
  (capture: LiveCapture, result: FaceMarkResult, isEnd: boolean): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    await noteShift(capture, chosenFor(capture, getState().dashboard.markTavrelForSite), result, isEnd);
    // The service's own refusal leaves the person free to try again.
    if (result.outcome === 'refused' && result.reply) return;
    // A full phone must not turn an accepted marking into a failed one.
    await noteSelfMarking().catch((error: Error) => console.warn('The wait could not be noted', error.message));
    TimerForMarkAttendance.setTimer(timerBoundForMarkAttendanceLimit, dispatch, true);
  };
