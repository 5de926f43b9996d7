/*
 * Checks what an application reports when its call fails without an answer. The thunk then
 * compares what was sent with the leave history: a match counts as success, and otherwise the
 * first error stands.
 */
import { AxiosError } from 'axios';
import { failureMessage } from '@/services/requests';
import { http } from '@/session';
import { store } from '@/store';
import { applyLeaveWithAttachment } from './applications';

const asked = { name: 'annual leaves', siteId: 'north', startDate: '2027-02-15', endDate: '2027-02-15', isHalfDay: false };
/**
 * Matches the application above in name, place, dates and length, so each case changes just the
 * field it is about.
 */
const entry = { uuid: 'leave-1', siteId: 'north', startDate: '2027-02-15', endDate: '2027-02-15', leaveCount: 1, type: 'APPLIED' };

it.each<[string, object, string]>([
  ['waits', entry, 'done'],
  ["was approved at once, as a supervisor's", { ...entry, type: 'AVAILED' }, 'done'],
  ['is for half the day', { ...entry, leaveCount: 0.5 }, 'Network Error'],
  ['was refused before', { ...entry, type: 'GRANTED', rejected: true }, 'Network Error'],
])('an application without an answer has arrived, or not, when the leave %s', async (_, held, expected) => {
  // Keeps the expected warnings out of the test output.
  jest.spyOn(console, 'warn').mockImplementation();
  // Only the first call, the application itself, fails. Every later one gets the balances with the
  // held leave in their log.
  jest
    .spyOn(http, 'request')
    .mockRejectedValueOnce(new AxiosError('Network Error'))
    .mockResolvedValue({ data: { leaves: [{ uuid: 'annual', leaveName: 'annual leaves', logs: [held] }] } });
  const outcome = await store.dispatch(applyLeaveWithAttachment({ ...asked, empId: 'imran', formData: new FormData() }));
  expect('error' in outcome ? failureMessage(outcome.error) : 'done').toBe(expected);
});
