/*
 * Leads a cancel from the question to its outcome. A row goes into asked, which opens the
 * question; confirm empties it and sends that row, and the outcome stays in result until the timer
 * clears it. If the person has left the screen by then, only a failure is still told.
 */
import { useEffect, useRef, useState } from 'react';
import { createEvent } from '@/services/events';
import { useAppDispatch } from '@/store';
import { tellFailure } from '@/ui/kit/overlays/tellFailure';
import { useIsHere } from '@/ui/kit/useIsHere';
import { cancelLeave } from '../service/applications';
import { compOffName, getDates, type HistoryRow } from './history';

/** How a cancel has ended. */
export interface CancelResult {
  /** Missing after a success. */
  failure?: unknown;
}

/**
 * In milliseconds.
 */
const bannerTime = 3000;

/** Asks before it cancels, and shows the outcome for a moment. */
export function useCancel(empId: string) {
  const dispatch = useAppDispatch();
  const isHere = useIsHere();
  const [asked, ask] = useState<HistoryRow>();
  const [result, setResult] = useState<CancelResult>();
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Without this the timer could still fire after the screen is gone.
  useEffect(() => () => clearTimeout(timer.current), []);

  async function send({ uuid, siteId, name, startDate, endDate, days, compOffIds = [] }: HistoryRow) {
    const isCompOff = name === compOffName;
    // One day or half a day names just its start. A comp-off is named by its grants and other
    // leaves by their type, never both.
    const outcome = await dispatch(
      cancelLeave({
        empId,
        siteId,
        uuid,
        dates: days > 1 ? getDates(startDate, endDate, days) : [startDate],
        ...(isCompOff ? { compOffIds } : { leaveName: name }),
      }),
    );
    const failure = 'error' in outcome ? outcome.error : undefined;
    if (failure === undefined) createEvent('ZV_tavrel_Cancelleavesuccess', isCompOff ? {} : { leaveType: name });
    if (!isHere()) {
      if (failure !== undefined) tellFailure(failure);
      return;
    }
    // A second cancel within the three seconds would otherwise lose its banner early to the first
    // one's timer.
    clearTimeout(timer.current);
    setResult({ failure });
    timer.current = setTimeout(() => setResult(undefined), bannerTime);
  }

  return {
    asked,
    ask,
    result,
    close: () => ask(undefined),
    confirm() {
      ask(undefined);
      // Still the row of this render: emptying the state above doesn't change the constant, so the
      // sheet can close before the call starts.
      if (asked) void send(asked);
    },
  };
}
