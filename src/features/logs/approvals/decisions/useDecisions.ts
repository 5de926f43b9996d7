/*
 * Links the list of requests to the thunks that decide them. A decision is dispatched at once but
 * waits before it is sent, and meanwhile its take-back function is kept in state for the undo.
 * Leaving the screen or the app ends that wait.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { appControl } from '@/platform/app';
import { tapGuard } from '@/platform/tapGuard';
import { createEvent } from '@/services/events';
import { useAppDispatch } from '@/store';
import { useIsHere } from '@/ui/kit/useIsHere';
import { clearDecisionError, decide, sendWaiting, type NewDecision, type Status } from './decide';

/** The latest decision, while it can be taken back. */
export interface RemovedLog {
  logId: string;
  status: Status;
  takeBack: () => void;
}

/**
 * An escalation is reported as an approval here; the event's logAction still tells them apart.
 */
const eventOf = (status: Status) =>
  `ZV_tavrel_teams_tab_regularisation_approval_${status === 'REJECTED' ? 'reject' : 'approve'}`;

/** Decides requests. Each decision is sent by itself; only the latest can be taken back. */
export function useDecisions(onSending: (logId: string) => void) {
  const dispatch = useAppDispatch();
  const [removedLog, setRemovedLog] = useState<RemovedLog>();
  useEffect(() => void dispatch(clearDecisionError()), [dispatch]);
  const isHere = useIsHere();
  useFocusEffect(
    useCallback(() => {
      // Timers may not run in the background, so what waits is sent before that. The cleanup does
      // the same when the screen loses focus.
      const stopListening = appControl.onStateChange((state) => state === 'background' && sendWaiting());
      return () => {
        stopListening();
        sendWaiting();
      };
    }, []),
  );
  // onSending is called well after the decision, when the list may have rendered again. The ref
  // makes it reach the newest callback.
  const latestOnSending = useRef(onSending);
  useEffect(() => {
    latestOnSending.current = onSending;
  });

  const onApproveOrRejectLog = useCallback(
    (decision: NewDecision) => {
      const { item, status } = decision;
      const { logId } = item;
      // The next card moves under the finger, and a double tap would decide it too.
      tapGuard.start();
      createEvent(eventOf(status), { logAction: status, logId });
      const takeBack = dispatch(
        decide(decision, {
          onSending() {
            // Compares ids because decisions overlap: when 'one' is sent after 'two' was decided,
            // 'two' must stay undoable.
            setRemovedLog((latest) => (latest?.logId === logId ? undefined : latest));
            latestOnSending.current(logId);
          },
          isWatched: isHere,
        }),
      );
      setRemovedLog({ logId, status, takeBack });
    },
    [dispatch, isHere],
  );

  return {
    removedLog,
    onApproveOrRejectLog,
    onUndo() {
      if (!removedLog) return;
      const { logId, status, takeBack } = removedLog;
      createEvent(`${eventOf(status)}_undo`, { logId, logAction: `${status}_UNDO` });
      takeBack();
      setRemovedLog(undefined);
    },
  };
}
