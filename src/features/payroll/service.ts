/*
 * Fetches payslips, the payroll profile and the salary rate, and shapes the answers for the
 * payroll slice. Payslip and profile go through the store: each thunk names its load key, its
 * three action types and a function that makes the payload. The key keeps a first load apart from
 * a refresh, so that each has an error of its own in the slice. A payslip download bypasses the
 * slice: it asks for a signed address and hands that to the file download.
 */
import { config } from '@/platform/config';
import { downloadS3PDFFile, tellFailedDownload } from '@/services/downloads';
import { addressOf, load, readRecord, request, send } from '@/services/requests';
import type { AppThunk } from '@/store';
import { actionTypes } from '@/store/actionTypes';
import type { PayrollProfile, Payslip, SalaryRevision } from '@/store/types';
import { readAmounts } from './readAmounts';

const payroll = addressOf(`${config.BASE_PAYROLL_URL}/v1`);

type ClientId = string | number;

interface PayslipQuery {
  clientId: ClientId;
  /** Such as "2027-02". */
  period: string;
}

export type PayslipKey = 'payrollPaySlip' | 'payrollPaySlipRefresh';

/** The payslip of a month. */
export const getEmployeePayslip = ({ clientId, period }: PayslipQuery, key: PayslipKey = 'payrollPaySlip') =>
  request({
    transaction: 'Employee pay slip',
    key,
    kinds: {
      load: actionTypes.PAYROLL_PAYSLIP_LOADING,
      data: actionTypes.PAYROLL_PAYSLIP,
      error: actionTypes.PAYROLL_PAYSLIP_ERROR,
    },
    url: payroll`/payrolls?clientId=${clientId}&period=${period}`,
    failure: 'message',
    record: 'payslipData',
    question: period,
    // An empty answer means that the month has no payslip, and becomes an empty record. Other
    // text, such as a web page, goes on to readAmounts and fails the load.
    toPayload: (payslip: Payslip) => readAmounts(payslip || {}),
  });

/** Loads the payslip again if another screen has loaded another month's meanwhile. */
export const regainEmployeePayslip =
  (query: PayslipQuery): AppThunk =>
  (dispatch, getState) => {
    // Nothing is sent while the store's period is already the one asked for, such as "2027-02".
    if (getState().payroll.payslipPeriod !== query.period) void dispatch(getEmployeePayslip(query));
  };

const getEmployeePayrollProfile = async (clientId: ClientId) =>
  (await send<PayrollProfile>({ transaction: 'Employee payroll profile', url: payroll`/employee-profiles?clientId=${clientId}` })).data;

const getSalaryRate = async (clientId: ClientId) =>
  (await send<SalaryRevision>({ transaction: 'Salary rate', url: payroll`/salary-revisions?clientId=${clientId}` })).data;

interface ProfileQuery {
  clientId: ClientId;
  key?: 'payrollProfile' | 'payloadProfileRefresh';
}

/** The person's payroll profile and salary. Fails unless both can be loaded. */
export const getPayrollProfile = ({ clientId, key = 'payrollProfile' }: ProfileQuery) =>
  load({
    key,
    kinds: {
      load: actionTypes.PAYROLL_PROFILE_LOADING,
      data: actionTypes.PAYROLL_PROFILE,
      error: actionTypes.PAYROLL_PROFILE_ERROR,
    },
    failure: 'message',
    record: 'payrollProfile',
    // Both requests go out at once, and the first to fail fails the whole load. The results keep
    // this order whichever answer comes first, and toPayload relies on it.
    ask: () => Promise.all([getEmployeePayrollProfile(clientId), getSalaryRate(clientId)]),
    // Profile and rate reach the store in one payload. There is no fallback to an empty record as
    // for the payslip, so an empty answer counts as a failure.
    toPayload: ([profile, rate]) => ({ payrollProfile: readRecord(profile), salaryRate: readAmounts(rate) }),
  });

/** Saves a released payslip as a file. */
export async function downloadPayslip(id: string): Promise<void> {
  try {
    const { data } = await send<{ signedUrl: string; filename: string }>({
      transaction: 'Payslip download',
      url: payroll`/payrolls/${id}/documents`,
    });
    // The id is set after the spread so that it wins over an id in the answer.
    await downloadS3PDFFile({ ...data, id: `payslip ${id}` });
  } catch (error) {
    // The failure is told here and not thrown on, so a caller can't learn of it from the promise.
    tellFailedDownload(error);
  }
}
