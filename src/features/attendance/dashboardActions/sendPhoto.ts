import { crashReports } from '@/platform/crashReports';
import { isDayOff } from '@/services/shiftTimes';
import type { AppThunk } from '@/store';
import { selectOrgConfig } from '@/store/selectors';
import type { MarkingSession } from '@/store/types';
import { dropFaces, isSafe, locateFaces, readFaces, storeFaces, type KeptFace } from '../marking/keepFaces';
import { leaveToSync, markFace } from '../marking/markFace';
import { followMarking } from '../marking/markings';
import { readLoginTime } from '../marking/openSession';
import { sendEarlierOnes } from '../marking/sender';
import { sendFullImage } from '../marking/sendFullImage';
import type { Capture, FaceMarkResult, LiveCapture } from '../marking/types';
import { afterSync } from './afterSync';
import { getTodayTomorrowLogs } from './logs';
import { recordOf, showAgain } from './markingRecord';
import { checkMeaning, noteOwnMarking } from './ownShift';
import { replaceStored } from './replaceStored';

const timeout = 8_000;

interface PhotoToSend {
  capture: Capture;
  /** The person meant to end the running shift. */
  isEnd?: boolean;
  key?: string;
}

const refusedHere = (message: string, image = ''): FaceMarkResult => ({
  outcome: 'refused',
  message,
  type: '',
  image,
  faceID: '',
  reqUUID: '',
  hasPosition: true,
});

/** Stores the faces. None are left to send when it's the stored capture on show that counts. */
const takeFaces =
  (capture: LiveCapture, record: ReturnType<typeof recordOf>, shown: MarkingSession): AppThunk<Promise<KeptFace[]>> =>
  async (dispatch, getState) => {
    const pictures = await readFaces(capture.facePaths);
    const isOnShow = getState().dashboard.attendance.session === record.session;
    if (isOnShow) dispatch(record.begin(pictures.map(({ image }) => image)));
    const faces = await storeFaces(pictures, capture);
    const isMadeAnew = !capture.supervisor && !shown.supervisor && shown.images?.[0].isStored;
    if (!isMadeAnew) return faces;
    const fate = faces.every(isSafe) ? await dispatch(replaceStored(shown)) : 'kept';
    if (fate === 'replaced') return faces;
    await dropFaces(faces, capture);
    showAgain(shown, fate === 'sent', record.key).forEach(dispatch);
    return [];
  };

const send =
  ({ capture, isEnd = false, key }: PhotoToSend): AppThunk<Promise<FaceMarkResult[]>> =>
  async (dispatch, getState) => {
    const { siteId, shiftId, supervisor, facePaths } = capture;
    const { markTavrelForSite, roleId, attendance } = getState().dashboard;
    const { isRoleUpdateEnabled = false } = selectOrgConfig(getState());
    const record = recordOf(capture, markTavrelForSite, key);
    dispatch(record.begin(facePaths.map(() => '')));
    if (!facePaths.length) {
      dispatch(record.answer(refusedHere(''), 0));
      return [];
    }

    const { siteName = '', shiftName = '' } = record.facts;
    // A stored end that is made anew has ended the shift already.
    const loginTime = isEnd ? ((await readLoginTime()) ?? (attendance.logout || undefined)) : undefined;
    const whole = { ...capture, siteName, shiftName, roleSiteMapId: roleId, loginTime };
    const stored = await dispatch(takeFaces(whole, record, attendance));
    if (!stored.length) return [];
    const [faces, isNext] = await Promise.all([locateFaces(stored, whole), sendEarlierOnes(supervisor)]);
    await dispatch(afterSync());
    const { running, refusal } = supervisor ? {} : await checkMeaning(isEnd);
    if (refusal) {
      await dropFaces(faces, whole);
      dispatch(record.answer(refusedHere(refusal, faces[0].image), 0));
      return [];
    }

    const road = {
      shiftId: shiftId === siteId || isDayOff(shiftId) ? undefined : shiftId,
      roleSiteMapId: isRoleUpdateEnabled ? roleId : undefined,
      timeout,
      listsRefused: false,
    };
    const mark = async (face: KeptFace, index: number) => {
      const result = isNext || !face.isKept ? await markFace(whole, face, road) : leaveToSync(face);
      if (!face.isOwnerHere()) return result;
      if (!supervisor && index === 0) await dispatch(noteOwnMarking(whole, result, isEnd));
      dispatch(record.answer(result, index, running?.loginTime));
      return result;
    };
    const marking = Promise.all(faces.map(mark));
    void sendFullImage(whole, faces, marking);
    const results = await marking;
    return faces[0].isOwnerHere() ? results : [];
  };

/**
 * Sends the faces of a capture from the dashboard, all at once, and keeps its record of them up to date. The first face
 * of a capture for oneself starts or ends the shift, also when nobody looks at the record any more.
 */
export const sendPhoto =
  (photo: PhotoToSend): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const sending = dispatch(send(photo)).catch((error) => {
      crashReports.captureException(error);
      const { attendance, markTavrelForSite } = getState().dashboard;
      const record = recordOf(photo.capture, markTavrelForSite, photo.key);
      attendance.images?.forEach(({ loading, img }, index) => {
        if (loading) dispatch(record.answer(refusedHere('', img), index));
      });
      return [];
    });
    const [first] = await (photo.capture.supervisor ? sending : followMarking(sending));
    if (first?.reply) void dispatch(getTodayTomorrowLogs());
  };
