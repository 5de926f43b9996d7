import { warn } from '@/platform/warn';
import { deleteImageLogs, getImagePathToBase64 } from '@/services/offline';
import type { AppThunk } from '@/store';
import { TimerForMarkAttendance, timerBoundForMarkAttendanceLimit } from '../marking/cooldown';
import { whoPresses, type Marking, type Press } from '../marking/markings';
import { noteSelfMarking } from '../marking/shift';
import { resend, takePicture } from '../marking/takePicture';
import { noteOnScreen } from '../marking/tellResult';
import type { FaceMarkResult, OpenShift } from '../marking/types';
import { getTodayTomorrowLogs } from './logs';
import { recordOf } from './markingRecord';

const noFace: FaceMarkResult = {
  outcome: 'refused', message: '', type: '', image: '', faceID: '', reqUUID: '', hasPosition: true, isEnd: false, isUnsent: true,
};

/** Holds the next marking for oneself back for a while. */
const beginWait =
  ({ outcome, reply, isUnsent }: FaceMarkResult, { isOwnerHere }: Press): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The service's own refusal leaves the person free to try again.
    if (!isOwnerHere() || (outcome === 'refused' && (reply || isUnsent))) return;
    // A full phone must not turn an accepted marking into a failed one.
    await noteSelfMarking().catch((error) => warn('The wait could not be noted', error));
    TimerForMarkAttendance.setTimer(timerBoundForMarkAttendanceLimit, dispatch, true);
  };

/** The marking on the result screen, with the newest word on each of its faces. */
let shown: { marking: Marking; results: FaceMarkResult[] } | undefined;

/** Notes that the result screen is in front, until the function that it gives is called. */
export function showResult(): () => void {
  noteOnScreen(shown?.marking);
  return () => noteOnScreen();
}

/** Shows what becomes of a marking from the dashboard, face by face, for as long as its person stays. */
export const sendPhoto =
  (marking: Marking, key?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { press, capture, faces } = marking;
    const record = recordOf(marking, getState().dashboard.markTavrelForSite, key);
    const results: FaceMarkResult[] = [];
    shown = { marking, results };
    dispatch(record.begin(capture.facePaths.map(() => '')));
    if (!faces.length) return void dispatch(record.answer(noFace, 0));
    void getImagePathToBase64({ imagePaths: capture.facePaths }).then((pictures = []) => {
      const { images, session } = getState().dashboard.attendance;
      if (session === record.session && images?.every(({ loading }) => loading)) dispatch(record.begin(pictures));
    });
    const show = async (coming: Promise<FaceMarkResult>, index: number) => {
      const result = (results[index] = await coming);
      if (press.isOwnerHere()) dispatch(record.answer(result, index, press.loginTime));
      return result;
    };
    const [first] = await Promise.all(
      faces.map(async ({ result, verdict }, index) => {
        if (press.meaning !== 'others' && index === 0) await dispatch(beginWait(await result, press));
        const shownResult = await show(result, index);
        if (shownResult.outcome === 'stored') void show(verdict, index);
        return shownResult;
      }),
    );
    if (press.isOwnerHere() && first.reply) void dispatch(getTodayTomorrowLogs());
  };

/**
 * Whether another picture can still be what the one on the result screen was: the start of a shift while none runs, or the
 * end of the shift that runs.
 */
export function isStillMeant(running: OpenShift | null | undefined): boolean {
  const press = shown?.marking.press;
  return press?.meaning === 'others' || press?.loginTime === running?.loginTime;
}

/**
 * A refusal that the person has read on the result screen needn't stand in the list of refused captures. Gives what deletes
 * them there, for when the screen is left: until then a box may cover it, or the app may end.
 */
export function watchTold(): () => Promise<void> {
  const told = shown;
  return async () => {
    if (!told?.marking.press.isOwnerHere()) return;
    for (const { outcome, faceID } of told.results) if (outcome === 'refused') await deleteImageLogs({ image_path: faceID });
  };
}

/** Sends a capture without a verdict again as it is. After a verdict another picture is taken for the same purpose. */
export const tryAgain = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (!shown) return;
  const { marking, results } = shown;
  const outcomes = results.map(({ outcome }) => outcome);
  const isOnlyWaiting = outcomes.includes('stored') && !outcomes.includes('refused');
  const next = isOnlyWaiting ? resend(marking) : await takePicture({ ...marking.press, ...whoPresses() } as Press);
  if (next) await dispatch(sendPhoto(next));
};
