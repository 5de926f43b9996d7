/*
 * Runs the payroll thunks against the real store, with the HTTP request replaced, and checks what
 * ends up in the payroll slice. The tests share that store and don't reset it, so what one leaves
 * there is still held when the next begins.
 */
import { http } from '@/session';
import { store } from '@/store';
import { getEmployeePayslip, getPayrollProfile } from './service';

jest.mock('@/platform/files', () => ({}));

const send = jest.spyOn(http, 'request');
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
});

test('a payslip that is loaded after a failed refresh shows without that failure', async () => {
  const query = { clientId: 501, period: '2027-02' };
  // A function, because each getState call gives the state of that moment and the value is
  // compared twice.
  const failure = () => store.getState().payroll.error.payrollPaySlipRefresh;
  send.mockRejectedValueOnce(new Error('Network Error'));
  await store.dispatch(getEmployeePayslip(query, 'payrollPaySlipRefresh'));
  expect(failure()).toBe('Network Error');
  send.mockResolvedValueOnce({ data: { salary: {} } });
  await store.dispatch(getEmployeePayslip(query));
  expect(failure()).toBe(false);
});

const ask = async () => {
  await store.dispatch(getEmployeePayslip({ clientId: 501, period: '2027-02' }));
  await store.dispatch(getPayrollProfile({ clientId: 501 }));
  const { error, payslipData, payrollProfile, salaryRate } = store.getState().payroll;
  return [error.payrollPaySlip, error.payrollProfile, payslipData, payrollProfile, salaryRate];
};

test("an empty answer is a month without a payslip, but no salary of 0, and a gateway's web page a failure", async () => {
  // Answers every request until it's replaced, so the payslip, the profile and the rate all get
  // the same body.
  send.mockResolvedValue({ data: '' });
  const failure = 'The answer is no record';
  expect(await ask()).toEqual([false, failure, {}, {}, {}]);
  // Unlike the empty answer, this text is truthy and isn't replaced by an empty record, so now the
  // payslip fails too.
  send.mockResolvedValue({ data: '<html>' });
  expect(await ask()).toEqual([failure, failure, {}, {}, {}]);
});

test('sums that come as texts are sums all the same', async () => {
  const salary = { totalPayout: '23000', deductions: [{ displayName: 'PF', value: '1800.50' }] };
  // One body stands for all three answers, and toMatchObject passes over the fields meant for the
  // others. The _id has to stay a text, although it begins with digits as the amounts do.
  send.mockResolvedValue({ data: { _id: '0123456789abcdef01234567', ctc: '24500', components: { BASIC: '15000' }, salary } });
  const [, , payslip, , rate] = await ask();
  expect(payslip).toMatchObject({ salary: { totalPayout: 23000, deductions: [{ displayName: 'PF', value: 1800.5 }] } });
  expect(rate).toMatchObject({ _id: '0123456789abcdef01234567', ctc: 24500, components: { BASIC: 15000 } });
});
