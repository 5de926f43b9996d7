/*
 * Joins the chosen month to the single payslip in the store, so that another month's payslip isn't
 * handed out for it. The hook's own code reads state and returns functions; a load starts when the
 * caller uses onLoad, onRefresh or regain.
 */
import { useAppDispatch, useAppSelector } from '@/store';
import { selectPayrollClientId } from '@/store/selectors';
import type { Payslip } from '@/store/types';
import type { LoadProps } from '@/ui/kit/page/loads';
import { useLoads } from '@/ui/kit/page/useLoads';
import { periodOf, type PayMonth } from './payCycles';
import { getEmployeePayslip, regainEmployeePayslip, type PayslipKey } from './service';

/**
 * One shared object, so that the payslip keeps its identity between renders while there is none
 * for the month.
 */
const none: Payslip = {};

/** The payslip of a month, with how its loads stand. The store holds one month at a time. */
export function usePayslip(month: PayMonth) {
  const dispatch = useAppDispatch();
  const clientId = useAppSelector(selectPayrollClientId);
  const period = periodOf(month);
  const isOfMonth = useAppSelector(({ payroll }) => payroll.payslipPeriod === period);
  const held = useAppSelector(({ payroll }) => payroll.payslipData);
  const { isLoading, error, isRefreshing, refreshError } = useLoads('payroll', {
    first: 'payrollPaySlip',
    refresh: 'payrollPaySlipRefresh',
  });
  const ask = (key: PayslipKey) => void dispatch(getEmployeePayslip({ clientId, period }, key));
  // Counts as loading while the store's period is another month, even if no request is out yet.
  const loads = {
    isLoading: !isOfMonth || isLoading,
    error,
    isRefreshing,
    refreshError,
    onLoad: () => ask('payrollPaySlip'),
    onRefresh: () => ask('payrollPaySlipRefresh'),
  } satisfies LoadProps;
  const regain = () => dispatch(regainEmployeePayslip({ clientId, period }));
  return { payslip: isOfMonth ? held : none, clientId, loads, regain };
}
