import { useLayoutEffect, useReducer, useRef } from 'react';
import { shallowEqual, useStore } from 'react-redux';
import { tapGuard } from '@/platform/tapGuard';
import { createEvent } from '@/services/events';
import { alreadyDecided, failureMessage, type Outcome } from '@/services/requests';
import { useAppDispatch, useAppSelector, type AppThunk, type RootState } from '@/store';
import { selectOrgConfig } from '@/store/selectors';
import type { SiteLogs } from '@/store/types';
import { tellFailure } from '@/ui/kit/overlays/tellFailure';
import { tellGoesOn } from '@/ui/kit/overlays/tellGoesOn';
import { cancelLogRequest, clearCorrectionErrors, createdLog, deleteLog, forgetCorrection, isAppliedAtOnce } from '../corrections';
import { writeReason } from './reasons';
import { refuse } from './overlap';
import { closeDropDowns, closedSheet, confirmDelete, type Sheet, type SheetChange } from './sheet';
import { editLogPayload, offersOf, selectAnswers, shownStep } from './shownStep';

interface SheetOptions {
  /** A team member; the signed-in person when empty. */
  empId: string;
  /** The sites on show: a new log can be at any of them. */
  siteLogs: readonly SiteLogs[];
  /** Loads the logs again after a change. */
  onRefresh: () => void;
}

type Way = 'cross' | 'outside' | 'back' | 'leaving';

/** The sheet that corrects logs: what it shows, and what can be done in it. */
export function useSheet({ empId, siteLogs, onRefresh }: SheetOptions) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const [sheet, change] = useReducer((state: Sheet, next: SheetChange) => next(state), closedSheet);
  const answers = useAppSelector(selectAnswers, shallowEqual);
  const { isRoleUpdateEnabled = false } = useAppSelector(selectOrgConfig);
  const site = siteLogs.find(({ siteId }) => siteId === sheet.selectedSiteId);
  const isOpen = sheet.step !== 'closed';
  const step = shownStep(sheet, answers);
  const hasFailed = answers.isServerError || answers.error !== '' || answers.refusal !== undefined;

  // The button of the next step lies at the same place and may send: a double tap would press it too.
  useLayoutEffect(() => {
    if (isOpen) tapGuard.start();
  }, [isOpen, step]);

  /** A failed request may have arrived as well, when only its answer was lost. So the logs load again after any. */
  const hasSent = useRef(false);
  const visit = useRef(0);
  /**
   * Sends one request at a time, however often a button is pressed. Who has closed the sheet meanwhile gets a dialog
   * after a failure.
   */
  const send = async (request: AppThunk<Promise<Outcome<unknown>>>) => {
    if (selectAnswers(getState()).isBusy) return;
    hasSent.current = true;
    const sentIn = visit.current;
    const outcome = await dispatch(request);
    if (!('error' in outcome)) return;
    // There is nothing left to try again, and the logs on show are out of date.
    if (sentIn === visit.current && failureMessage(outcome.error) === alreadyDecided) close('cross');
    if (sentIn !== visit.current) tellFailure(outcome.error);
  };

  function close(way: Way) {
    if (!isOpen) return;
    if (way === 'back' && sheet.isConfirmDelete) return change(confirmDelete(false));
    if (way === 'back' && hasFailed) return void dispatch(clearCorrectionErrors());
    if (answers.isBusy && way !== 'leaving') tellGoesOn();
    if (answers.isCreated) createEvent('ZV_tavrel_Pendingforapprovaldone');
    visit.current += 1;
    change(() => closedSheet);
    dispatch(forgetCorrection());
    if (hasSent.current && way !== 'leaving') onRefresh();
    hasSent.current = false;
  }

  return {
    sheet,
    change,
    answers,
    close,
    site,
    siteNameOf: (id?: string) => siteLogs.find(({ siteId }) => siteId === id)?.siteName,
    sites: siteLogs.filter(({ isActive = true }) => isActive),
    offers: offersOf(site, isRoleUpdateEnabled),
    isOpen,
    step,
    /** A supervisor's change holds at once. */
    isAppliedAtOnce: useAppSelector((state) => isAppliedAtOnce(state, empId)),

    open(first: SheetChange) {
      dispatch(forgetCorrection());
      change(first);
    },
    /** Clears the failures once the person corrects the form. */
    clearErrors() {
      if (hasFailed) dispatch(clearCorrectionErrors());
    },
    async submit() {
      change(closeDropDowns);
      const payload = editLogPayload(sheet, isRoleUpdateEnabled);
      await send(createdLog({ empId, editLogPayload: payload }));
      const { newLog, previousLogs } = getState().logs;
      if (newLog === payload && previousLogs.length > 0) change(refuse(payload));
    },
    remove() {
      change(confirmDelete(false));
      const { selectedSiteId: siteId, selectedLogId: logId, editLoginTime: loginTime } = sheet;
      return send(deleteLog({ siteId, logId, loginTime, empId, ...writeReason(sheet.selectedReason, sheet.message) }));
    },
    takeBack() {
      const { selectedLogId: logId, editLoginTime: loginTime, editLogsData: rows } = sheet;
      return send(cancelLogRequest({ logId, loginTime, empId, action: rows.find(({ _id }) => _id === logId)?.action }));
    },
  };
}

export type SheetHandle = ReturnType<typeof useSheet>;
