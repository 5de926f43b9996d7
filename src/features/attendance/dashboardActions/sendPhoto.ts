import { toUtcText } from '@/services/dates';
import { isDayOff } from '@/services/shiftTimes';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectOrgConfig } from '@/store/selectors';
import { shiftIdOf, type MarkingImage } from '@/store/types';
import { TimerForMarkAttendance, timerBoundForMarkAttendanceLimit } from '../marking/cooldown';
import { keepFaces, readFaces, type KeptFace } from '../marking/keepFaces';
import { markFace } from '../marking/markFace';
import { noteSelfMarking, readOpenSession } from '../marking/openSession';
import { sendFullImage } from '../marking/sendFullImage';
import type { Capture, FaceMarkResult } from '../marking/types';
import { getTodayTomorrowLogs } from './logs';

const timeout = 8_000;
const syncPollInterval = 1_000;

const afterSync = (): AppThunk<Promise<void>> => async (_, getState) => {
  while (getState().dashboard.isBackSynching) await new Promise((resolve) => setTimeout(resolve, syncPollInterval));
};

const waiting = (img: string): MarkingImage => ({
  img,
  isStored: false,
  loading: true,
  error: false,
  type: null,
  status: null,
  message: null,
});

/** Only an accepted marking says that it opened or closed a shift. Any other has an error, also one that is stored. */
const toMarkingImage = ({ image, outcome, message, type, reply }: FaceMarkResult): MarkingImage => ({
  ...waiting(image),
  loading: false,
  isStored: outcome === 'stored',
  status: type || null,
  ...(outcome === 'accepted'
    ? { type: reply?.state ?? null, message: message || null }
    : { error: message || 'something went wrong', empNameId: reply?.empNameId ?? null }),
});

/** Sends the faces of a capture from the dashboard, all at once, and keeps its record of them up to date. */
export const sendPhoto =
  ({ capture, key = 'faceCheck' }: { capture: Capture; key?: string }): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { siteId, shiftId, supervisor, capturedAt } = capture;
    const { markTavrelForSite: site, roleId } = getState().dashboard;
    const { isRoleUpdateEnabled = false } = selectOrgConfig(getState());
    const shiftName = site.shifts?.find((shift) => shiftIdOf(shift) === shiftId)?.shiftName;
    const facts = { shiftName, siteName: site.siteName, siteId, shiftId, session: toUtcText(capturedAt), supervisor };

    const pictures = await readFaces(capture.facePaths);
    dispatch({
      type: actionTypes.IMAGE_LOAD,
      payload: { ...facts, images: pictures.map(({ image }) => waiting(image)) },
      key,
    });
    const whole = { ...capture, siteName: site.siteName ?? '', shiftName: shiftName ?? '', roleSiteMapId: roleId };
    const faces = await keepFaces(pictures, whole);
    await dispatch(afterSync());

    const road = {
      shiftId: shiftId === siteId || isDayOff(shiftId) ? undefined : shiftId,
      roleSiteMapId: isRoleUpdateEnabled ? roleId : undefined,
      timeout,
      listsRefused: false,
    };
    const mark = async (face: KeptFace, index: number) => {
      const result = await markFace(whole, face, road);
      const { outcome, reply } = result;
      if (!face.isOwnerHere()) return result;
      if (index === 0 && reply) void dispatch(getTodayTomorrowLogs());
      // The service's own refusal leaves the person free to try again.
      if (!supervisor && !(outcome === 'refused' && reply)) {
        await noteSelfMarking();
        TimerForMarkAttendance.setTimer(timerBoundForMarkAttendanceLimit, dispatch, true);
      }
      const isStored = outcome === 'stored';
      const answered = { ...facts, face: face.path, index };
      dispatch(
        outcome === 'accepted'
          ? {
              type: actionTypes.IMG_SUCCESS,
              payload: { ...answered, empDetails: reply?.empDetails ?? null },
              imgData: toMarkingImage(result),
              key,
            }
          : {
              type: actionTypes.IMG_ERROR,
              payload: { ...answered, isStored, logout: isStored && ((await readOpenSession())?.loginTime ?? '') },
              imgData: toMarkingImage(result),
              key,
            },
      );
      return result;
    };
    const marking = Promise.all(faces.map(mark));
    void sendFullImage(whole, faces, marking);
    await marking;
  };
