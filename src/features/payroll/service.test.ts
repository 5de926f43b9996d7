import { http } from '@/session';
import { store } from '@/store';
import { getEmployeePayslip, getPayrollProfile } from './service';

jest.mock('@/platform/files', () => ({}));

const send = jest.spyOn(http, 'request');
const ask = async () => {
  await store.dispatch(getEmployeePayslip({ clientId: 501, period: '2027-02' }));
  await store.dispatch(getPayrollProfile({ clientId: 501 }));
  const { error, payslipData, payrollProfile, salaryRate } = store.getState().payroll;
  return [error.payrollPaySlip, error.payrollProfile, payslipData, payrollProfile, salaryRate];
};

test("an empty answer is a month without a payslip, a gateway's web page a failure", async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  send.mockResolvedValue({ data: '' });
  expect(await ask()).toEqual([false, false, {}, {}, {}]);
  send.mockResolvedValue({ data: '<html>' });
  const failure = 'The answer is no record';
  expect(await ask()).toEqual([failure, failure, {}, {}, {}]);
});
