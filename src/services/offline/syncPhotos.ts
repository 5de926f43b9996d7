/*
 * Connects the sync to the app: it supplies the real files, requests, session and reports, and
 * shows progress in the store. A call to `syncPhotos` binds a sync to the person signed in, sends
 * the captures, and then starts the full pictures without waiting for them. The running work is
 * kept in module variables, which is how later callers join it instead of sending twice.
 */
import { config } from '@/platform/config';
import { manifest } from '@/platform/config/build';
import { connectivity } from '@/platform/connectivity';
import { crashReports } from '@/platform/crashReports';
import { files } from '@/platform/files';
import { runAlone } from '@/platform/tabs';
import { session } from '@/session';
import { store, type AppThunk } from '@/store';
import { selectOrgConfig } from '@/store/selectors';
import { tellChanged } from '../changes';
import { captures, signedInEmployee } from './captures';
import { readPicture } from './pictureFiles';
import { tellRefused, type SyncMode } from './refusedListeners';
import { sendMarking } from './sendMarking';
import { createSync, type Sync } from './sync';
import { inUploadTurn } from './uploadTurns';

const SHOW_RESULT_FOR = 5_000;

/**
 * The keys are paths without a query, so `post` cuts off everything from the "?" before it looks
 * one up.
 */
const transactions: Record<string, string> = {
  '/mark-attendance': 'Sync mark attendance',
  '/mark-attendance-store-image': 'Sync full image store',
};

const post = (path: string, body: object, { timeout }: { timeout: number }) =>
  sendMarking(
    { transaction: transactions[path.split('?')[0]], url: config.BASE_TAVREL_URL + path, body, timeout },
    (error) => crashReports.captureException(error),
  );

function createSyncOf(mode: SyncMode) {
  // Epoch and owner are taken once, when the sync is made, and compared again at each later step.
  const epoch = session.epoch();
  const owner = signedInEmployee();
  return createSync({
    captures,
    readPicture,
    removeFile: files.remove,
    post,
    async isOnline() {
      const { isConnected, isInternetReachable } = await connectivity.refresh();
      // Only a definite false counts as offline; an unknown reachability still lets the sync go
      // on.
      return isConnected && isInternetReachable !== false;
    },
    // With nobody signed in `owner` is undefined and nothing is sent. A changed epoch ends the
    // sync even if the employee is the same.
    isOwnerSignedIn: () => owner !== undefined && signedInEmployee() === owner && session.epoch() === epoch,
    onAccepted: () => tellChanged('pendingCaptures'),
    beforeRefusal: (capture) => tellRefused(capture, mode),
    onRefused: () => {
      tellChanged('refusedCaptures', 'pendingCaptures');
    },
    report: (error) => crashReports.captureException(error),
  });
}

let sending: Promise<void> | undefined;
/**
 * The epoch in which `sending` was started; it means something only while that promise is set.
 */
let sendingIn: number | undefined;
let uploading: Promise<void> | undefined;

const sendCaptures =
  (sync: Sync): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    dispatch({ type: 'SYNCHING', payload: true });
    try {
      const { isRoleUpdateEnabled = false } = selectOrgConfig(getState());
      const settings = { version: manifest.version, isRoleUpdateEnabled };
      const { found, answered } = await runAlone('sync', () => sync.sendCaptures(settings));
      if (found > 0) {
        dispatch({ type: 'SYNCHED', payload: answered });
        setTimeout(() => dispatch({ type: 'SYNCHED', payload: -1 }), SHOW_RESULT_FOR);
      }
    } catch (error) {
      crashReports.captureException(error);
    }
    // Cleared before the dispatches, so that whoever reacts to them by asking for a sync gets a
    // new one, not this finished one.
    sending = undefined;
    dispatch({ type: 'DATA_SYNC_IN_PROCESS', payload: 'DONE' });
    dispatch({ type: 'SYNCHING', payload: false });
    // An upload that is still running is kept, and no second one starts beside it. Failures are
    // reported here, as no caller waits for this promise.
    uploading ??= inUploadTurn(sync.sendFullPictures)
      .catch((error) => crashReports.captureException(error))
      .finally(() => (uploading = undefined));
  };

/**
 * Sends what the phone holds for the attendance service. Settles when every capture has been tried; the full pictures
 * follow on their own. There is one sync at a time: whoever asks meanwhile gets the running one.
 */
export const syncPhotos =
  ({ type = '' }: { type?: SyncMode } = {}): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // That of the last person leaves this one's captures alone.
    if (sending && sendingIn !== session.epoch()) await sending;
    sendingIn = session.epoch();
    // If several callers waited for the last person's sync, the first to continue starts the new
    // one and the others join it.
    await (sending ??= dispatch(sendCaptures(createSyncOf(type))));
  };

/**
 * The mode takes effect only when this call starts the sync; one that joins keeps the mode of the
 * starter.
 */
export const syncPendingLogs = (mode: SyncMode = ''): Promise<void> => store.dispatch(syncPhotos({ type: mode }));
