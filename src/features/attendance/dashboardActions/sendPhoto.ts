import { deleteImageLogs, getImagePathToBase64 } from '@/services/offline';
import type { AppThunk } from '@/store';
import { TimerForMarkAttendance, timerBoundForMarkAttendanceLimit } from '../marking/cooldown';
import { whoPresses, type Marking, type Press } from '../marking/markings';
import { noteSelfMarking } from '../marking/shift';
import { resend, takePicture } from '../marking/takePicture';
import type { FaceMarkResult } from '../marking/types';
import { getTodayTomorrowLogs } from './logs';
import { recordOf } from './markingRecord';

const noFace: FaceMarkResult = {
  outcome: 'refused', message: '', type: '', image: '', faceID: '', reqUUID: '', hasPosition: true, isUnsent: true,
};

/** Holds the next marking for oneself back for a while. */
const beginWait =
  ({ outcome, reply, isUnsent }: FaceMarkResult): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The service's own refusal leaves the person free to try again.
    if (outcome === 'refused' && (reply || isUnsent)) return;
    // A full phone must not turn an accepted marking into a failed one.
    await noteSelfMarking().catch((error: Error) => console.warn('The wait could not be noted', error.message));
    TimerForMarkAttendance.setTimer(timerBoundForMarkAttendanceLimit, dispatch, true);
  };

let shown: Marking | undefined;

/** Shows what becomes of a marking from the dashboard, face by face, for as long as its person stays. */
export const sendPhoto =
  (marking: Marking, key?: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { press, capture, results } = marking;
    const isOwn = press.meaning !== 'others';
    const record = recordOf(marking, getState().dashboard.markTavrelForSite, key);
    shown = marking;
    dispatch(record.begin(capture.facePaths.map(() => '')));
    if (!results.length) return void dispatch(record.answer(noFace, 0));
    void getImagePathToBase64({ imagePaths: capture.facePaths }).then((pictures = []) => {
      const { images, session } = getState().dashboard.attendance;
      if (session === record.session && images?.every(({ loading }) => loading)) dispatch(record.begin(pictures));
    });
    await Promise.all(
      results.map(async (coming, index) => {
        const result = await coming;
        if (!press.isOwnerHere()) return;
        if (isOwn && index === 0) await dispatch(beginWait(result));
        dispatch(record.answer(result, index, press.loginTime));
      }),
    );
    if (press.isOwnerHere() && (await results[0]).reply) void dispatch(getTodayTomorrowLogs());
  };

/** The refusals on show have been told: they needn't stand among the refused captures any more. */
export async function forgetTold(): Promise<void> {
  const results = await Promise.all(shown?.results ?? []);
  for (const { outcome, faceID } of results) if (outcome === 'refused') await deleteImageLogs({ image_path: faceID });
}

/** What has no verdict yet is sent again as it is; else another picture is taken for the same purpose. */
export const tryAgain = (): AppThunk<Promise<void>> => async (dispatch) => {
  if (!shown) return;
  const { press } = shown;
  const isStored = (await Promise.all(shown.results)).some(({ outcome }) => outcome === 'stored');
  const next = isStored ? await resend(shown) : await takePicture({ ...press, ...whoPresses() } as Press);
  if (next) await dispatch(sendPhoto(next));
};
