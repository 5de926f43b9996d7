/*
 * Loads the declaration of a year together with the eligibility for the old regime, and derives
 * from the store what a page needs to show, edit or reload it. Both requests go out on mount and
 * again when the year or the client changes; on leaving, the store is told to empty the
 * declaration. The store holds one declaration with its year, so the record counts only while that
 * year is the one asked for.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/store';
import { errorOf, selectPayrollClientId } from '@/store/selectors';
import type { TaxDeclarationRecord } from '@/store/types';
import type { LoadProps } from '@/ui/kit/page/loads';
import { useLoads } from '@/ui/kit/page/useLoads';
import { getITDeclarationData, getOldRegimeEligibility, setTaxDeclarationDataEmpty } from '../service/declaration';

/**
 * A constant, so the record stays the same object between renders while none of this year is held.
 */
const noRecord: TaxDeclarationRecord = {};
const isEmpty = (record: object) => Object.keys(record).length === 0;

/** The declaration of a year and the window of the old regime, with how their loads stand. */
export function useDeclaration(year: string) {
  const dispatch = useAppDispatch();
  const clientId = useAppSelector(selectPayrollClientId);
  const isOfYear = useAppSelector(({ payroll }) => payroll.itDeclarationYear === year);
  const held = useAppSelector(({ payroll }) => payroll.itDeclarationData);
  const eligibility = useAppSelector(({ payroll }) => payroll.oldRegimeEligibility);
  const eligibilityError = useAppSelector((state) =>
    ['payrollEligibility', 'payrollEligibilityRefresh'].map((key) => errorOf(state, 'payroll', key)).find(Boolean),
  );
  const { isLoading, isRefreshing, error } = useLoads('payroll', {
    first: 'payrollItDeclaration',
    refresh: 'payrollItDeclarationRefresh',
  });

  const onLoad = () => {
    void dispatch(getITDeclarationData({ year, clientId }));
    void dispatch(getOldRegimeEligibility({ clientId }));
  };
  const onRefresh = () => {
    void dispatch(getITDeclarationData({ year, clientId, key: 'payrollItDeclarationRefresh' }));
    void dispatch(getOldRegimeEligibility({ clientId, key: 'payrollEligibilityRefresh' }));
  };
  // onLoad is a new function on each render. As an effect event it needs no place among the
  // dependencies, where it would start a load after every render.
  const load = useEffectEvent(onLoad);
  useEffect(() => load(), [year, clientId]);
  const leave = useEffectEvent(() => dispatch(setTaxDeclarationDataEmpty(year)));
  // The empty list ties the clean-up to unmounting, and the effect event lets it use the year of
  // the latest render instead of the first.
  useEffect(() => () => leave(), []);

  const record = isOfYear ? held : noRecord;
  const isMissing = isEmpty(record);
  // The slice writes a failed refresh under the first load's key too.
  const needsRegime = isOfYear && error === 'tax.declaration.does.not.exist';
  const hasNoRegime = isOfYear && error === 'tax.regime.does.not.exist';
  // The two errors above are returned as flags, so they must not show as a failed load as well.
  const failure = !needsRegime && !hasNoRegime && error;
  const isOldRegime = record.selectedRegimeName?.internalName === 'OLD_REGIME';
  const loads: LoadProps = {
    isLoading: !isOfYear || isLoading || (isMissing && !!isRefreshing),
    error: isMissing && failure,
    isRefreshing,
    refreshError: !isMissing && (failure || (isOldRegime && isEmpty(eligibility) && eligibilityError)),
    onLoad,
    onRefresh,
  };
  return {
    clientId,
    record,
    eligibility,
    needsRegime,
    hasNoRegime,
    canEditDeclaration: isOldRegime && eligibility.enabled === true && eligibility.status === 'OPEN',
    loads,
  };
}
