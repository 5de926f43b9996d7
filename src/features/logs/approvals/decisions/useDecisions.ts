import { useCallback, useEffect, useRef, useState } from 'react';
import { tapGuard } from '@/platform/tapGuard';
import { createEvent } from '@/services/events';
import { useAppDispatch } from '@/store';
import type { ApprovalLogItem } from '../types';
import type { ApprovePayload } from '../service';
import { clearDecisionError, decide } from './decide';

export type Status = ApprovePayload['data']['regularisationStatus'];

export interface NewDecision {
  item: ApprovalLogItem;
  status: Status;
  comment?: string;
}

/** The latest decision, while it can be taken back. */
export interface RemovedLog {
  logId: string;
  status: Status;
  takeBack: () => void;
}

const eventOf = (status: Status) =>
  `ZV_tavrel_teams_tab_regularisation_approval_${status === 'REJECTED' ? 'reject' : 'approve'}`;

/** Decides requests. Each decision leaves by itself; only the latest can be taken back. */
export function useDecisions(onSending: (logId: string) => void) {
  const dispatch = useAppDispatch();
  const [removedLog, setRemovedLog] = useState<RemovedLog>();
  useEffect(() => void dispatch(clearDecisionError()), [dispatch]);
  const latestOnSending = useRef(onSending);
  useEffect(() => {
    latestOnSending.current = onSending;
  });

  const onApproveOrRejectLog = useCallback(
    ({ item: { logId }, status, comment = '' }: NewDecision) => {
      // The next card moves under the finger.
      tapGuard.start();
      createEvent(eventOf(status), { logAction: status, logId });
      const takeBack = dispatch(
        decide({ comment, logId, regularisationStatus: status }, () => {
          setRemovedLog((latest) => (latest?.logId === logId ? undefined : latest));
          latestOnSending.current(logId);
        }),
      );
      setRemovedLog({ logId, status, takeBack });
    },
    [dispatch],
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
