import { deleteFullFaceImage, deleteImage, getAllDbData, getAllDbDataLogs, getFullImageDbData, liveMarkings } from '@/services/offline';
import type { AppThunk } from '@/store';
import type { MarkingSession } from '@/store/types';
import { TimerForMarkAttendance } from '../marking/cooldown';
import { undoSessionChange } from '../marking/openSession';
import { afterSync } from './afterSync';

const findIn = async (rows: () => Promise<{ image_path: string; req_uuid: string }[]>, path: string | undefined) =>
  (await rows()).find(({ image_path }) => image_path === path);

/** The capture goes last: while it's there, it counts. */
async function forget(imagePath: string, reqUUID: string) {
  const whole = (await getFullImageDbData()).find(({ uuids }) => uuids.split('*').includes(reqUUID));
  if (whole) await deleteFullFaceImage({ imagePath: whole.image_path });
  await deleteImage({ imagePath });
}

/**
 * Takes back a stored capture that the person has made anew, with what it changed of the shift and the wait that it
 * began. "sent": the sync has got it through meanwhile, so that the new one would do the opposite. "kept": it couldn't be
 * taken back.
 */
export const replaceStored =
  ({ face, session = '' }: MarkingSession): AppThunk<Promise<'replaced' | 'sent' | 'kept'>> =>
  async (dispatch) => {
    let waiting: Awaited<ReturnType<typeof findIn>>;
    try {
      waiting = await findIn(getAllDbData, face);
      if (waiting) liveMarkings.add(waiting.req_uuid); // the next sync leaves it alone, the running one may have it in hand
      await dispatch(afterSync());
      const isWaiting = Boolean(await findIn(getAllDbData, face));
      const isRefused = Boolean(await findIn(getAllDbDataLogs, face));
      if (!isWaiting && !isRefused) return 'sent';
      await undoSessionChange(session);
      if (isWaiting) await forget(waiting!.image_path, waiting!.req_uuid);
      TimerForMarkAttendance.setTimer(0, dispatch);
      return 'replaced';
    } catch (error) {
      console.warn('A stored capture could not be taken back', (error as Error).message);
      return 'kept';
    } finally {
      if (waiting) liveMarkings.delete(waiting.req_uuid);
    }
  };
