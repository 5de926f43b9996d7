import { store } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import { sendDecision } from './decide';
import type { LogDecision } from './openDecisions';

/** Sends the decisions that an earlier run of the app has left. */
export const sendAgain = (decisions: readonly LogDecision[]) =>
  decisions.forEach((decision) => {
    store.dispatch({ type: actionTypes.HIDE_APPROVAL, payload: decision.id });
    void store.dispatch(sendDecision(decision, { isWatched: () => false }));
  });
