import { appControl } from '@/platform/app';
import { tellChanged } from '@/services/changes';
import { session } from '@/session';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectShownType } from '../regularisationType';
import { approveRejectLog, type ApprovePayload } from '../service';

/** So long a decision can be taken back, and so long a failure is told. */
const moment = 2000;

let errorTimer: ReturnType<typeof setTimeout> | undefined;

/** Takes the error of the last decision away. */
export const clearDecisionError = () => {
  clearTimeout(errorTimer);
  return { type: actionTypes.APPROVE_REJECT_LOGS_ERR, key: 'approveRejectLogs', payload: false };
};

const sendDecision =
  (approvePayload: ApprovePayload): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const outcome = await dispatch(approveRejectLog({ approvePayload }));
    if (!('error' in outcome)) return;
    dispatch({ type: actionTypes.SHOW_APPROVAL, payload: approvePayload.data.logId });
    clearTimeout(errorTimer);
    errorTimer = setTimeout(() => dispatch(clearDecisionError()), moment);
    // Somebody else may have decided it, or only the answer was lost: then it doesn't wait any more.
    tellChanged('approvals');
  };

/**
 * Hides a request at once, and sends the decision a moment later, or when the app is left: also when its screen is gone,
 * but not after a sign-out. Gives what takes it back until then.
 */
export const decide =
  (data: ApprovePayload['data'], onSending: () => void): AppThunk<() => void> =>
  (dispatch, getState) => {
    const isSessionHere = session.watch();
    const approvePayload = { regularisationType: selectShownType(getState()), data };
    const { logId } = data;
    dispatch({ type: actionTypes.HIDE_APPROVAL, payload: logId });
    const stopWaiting = () => {
      clearTimeout(timer);
      stopListening();
    };
    const send = () => {
      stopWaiting();
      if (!isSessionHere()) return;
      onSending();
      void dispatch(sendDecision(approvePayload));
    };
    const timer = setTimeout(send, moment);
    // Whoever leaves the app was told that it's decided, and may not come back.
    const stopListening = appControl.onStateChange((state) => state === 'background' && send());
    return () => {
      stopWaiting();
      dispatch({ type: actionTypes.SHOW_APPROVAL, payload: logId });
    };
  };
