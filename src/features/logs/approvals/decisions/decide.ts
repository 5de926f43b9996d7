import { setKeyTranslate } from '@/languages';
import { tellChanged } from '@/services/changes';
import { session } from '@/session';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { selectEmployeeId } from '@/store/selectors';
import type { ApprovalLogItem } from '@/store/types';
import { explainInLines } from '@/ui/kit/feedback/explainFailure';
import { showAlertMessage } from '@/ui/kit/overlays/showAlertMessage';
import { approveRejectLog, type ApprovePayload } from '../service';
import { openDecisions, type LogDecision } from './openDecisions';

export type Status = ApprovePayload['data']['regularisationStatus'];

export interface NewDecision {
  item: ApprovalLogItem;
  status: Status;
  comment?: string;
}

/** In ms. For so long a decision can be taken back. */
const timeToTakeBack = 2000;
/** In ms. For so long the list shows a failure. */
const failureTime = 2000;

let errorTimer: ReturnType<typeof setTimeout> | undefined;

export const clearDecisionError = () => {
  clearTimeout(errorTimer);
  return { type: actionTypes.APPROVE_REJECT_LOGS_ERR, key: 'approveRejectLogs', payload: false };
};

/** For a supervisor who has left the list. */
const tellWhoLeft = ({ empName = '' }: LogDecision, failure: unknown) =>
  showAlertMessage(
    setKeyTranslate('fendra_app.team_page.regularisation_approvals.regularisation approvals'),
    [empName.replace(/(^|\s)\S/g, (letter) => letter.toUpperCase()), explainInLines(failure, setKeyTranslate)].join('\n'),
  );

interface Watch {
  /** Whether the list is in view: it shows the failure by itself. */
  isWatched: () => boolean;
}

export const sendDecision =
  (decision: LogDecision, { isWatched }: Watch): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const isSessionHere = session.watch();
    const outcome = await dispatch(approveRejectLog(decision));
    // The stored decision is sent when this person signs in again.
    if (!isSessionHere()) return;
    void openDecisions.drop(decision.id);
    if (!('error' in outcome)) return;
    dispatch({ type: actionTypes.SHOW_APPROVAL, payload: decision.id });
    clearTimeout(errorTimer);
    errorTimer = setTimeout(() => dispatch(clearDecisionError()), failureTime);
    if (!isWatched()) tellWhoLeft(decision, outcome.error);
    tellChanged('approvals');
  };

/** Decisions that can still be taken back. */
const waiting = new Set<() => void>();

/** Sends them now, as the person leaves the list: they may not come back to it, or may sign out. */
export const sendWaiting = () => waiting.forEach((send) => send());

/** Hides a request at once, and sends the decision a moment later. Gives what takes it back until then. */
export const decide =
  ({ item, status, comment = '' }: NewDecision, { onSending, isWatched }: Watch & { onSending: () => void }): AppThunk<() => void> =>
  (dispatch, getState) => {
    const isSessionHere = session.watch();
    const { logId: id, empId, empName, action, changedOn, regularisationType } = item;
    const decision: LogDecision = {
      id,
      empId,
      empName,
      action,
      changedOn,
      loginTime: (item.oldLog ?? item.regularisedLog)?.loginTime,
      decidedBy: selectEmployeeId(getState()),
      approvePayload: { regularisationType, data: { comment, logId: id, regularisationStatus: status } },
    };
    dispatch({ type: actionTypes.HIDE_APPROVAL, payload: id });
    void openDecisions.keep(decision);
    const stopWaiting = () => {
      clearTimeout(timer);
      waiting.delete(send);
    };
    const send = () => {
      stopWaiting();
      if (!isSessionHere()) return;
      onSending();
      void dispatch(sendDecision(decision, { isWatched }));
    };
    const timer = setTimeout(send, timeToTakeBack);
    waiting.add(send);
    return () => {
      stopWaiting();
      void openDecisions.drop(id);
      dispatch({ type: actionTypes.SHOW_APPROVAL, payload: id });
    };
  };
