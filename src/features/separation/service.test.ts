/*
 * Drives the separation steps against one employee record kept in memory, to see what is sent and
 * what is refused once that record has moved on. Reads and writes meet at http.request: a read
 * gives a copy of the record, a write changes it or throws the refusal that a test has set, and
 * both are logged in order. A test sets the record, takes a step, and looks at the outcome or the
 * log.
 */
import { alreadyDecided, changedSince } from '@/services/requests';
import { http } from '@/session';
import {
  acceptResignation,
  fileResignationClearance,
  fileTerminationClearance,
  initiateResignation,
  setExitContacts,
  withdrawOwnResignation,
} from './service';

/**
 * Sends the read of the own record through http.request as well, so it is logged and sees the same
 * record. Jest lifts jest.mock above the imports and objects to outside variables in its factory
 * unless their names begin with mock.
 */
const mockRead = async () => (await http.request({ url: '/emp-info' })).data as unknown;
jest.mock('@/services/user', () => ({ fetchOwnRecord: () => mockRead() }));

const record: Record<string, unknown> = {};
const calls: string[] = [];
let refusal: Error | undefined;

beforeEach(() => {
  calls.length = 0;
  refusal = undefined;
  // Emptied in place, as the mock reads this very object; assigning alone would keep fields that a
  // former test added, such as a filed clearance.
  Object.keys(record).forEach((field) => delete record[field]);
  Object.assign(record, { uuid: 'emp-asha', resignationStatus: 'PENDING', contacts: null, addresses: [null] });
  jest.spyOn(http, 'request').mockImplementation(async ({ method = 'GET', url = '', data }) => {
    calls.push(`${method} ${url.split('/').at(-1)!.split('?')[0]}`);
    // Leaves a gap in which steps that don't wait for each other would overlap.
    await new Promise((resolve) => setTimeout(resolve, 5));
    if (method === 'GET') return { data: { ...record } };
    if (refusal) throw refusal;
    if (url.includes('withdraw')) record.resignationStatus = 'WITHDRAWN';
    else Object.assign(record, typeof data === 'string' ? JSON.parse(data) : data);
    // Names the employee, or withdraw would fail with "Nothing was withdrawn".
    return { data: [{ uuid: 'emp-asha' }] };
  });
});

const contacts = { phone: '9876543210', emailID: 'home@mail.invalid', address: '12 Lake Road' };

it('keeps a withdrawal that follows while the contacts are still on their way', async () => {
  await Promise.all([setExitContacts('org', 'emp-asha', contacts), withdrawOwnResignation('org', 'emp-asha')]);
  expect(record).toMatchObject({ resignationStatus: 'WITHDRAWN', contacts: [], addresses: [null] });
  // Calls 0 and 1 belong to the contacts; without the queue the withdrawal would go out before
  // they are done.
  expect(calls[2]).toBe('POST withdraw-resignation');
});

const settled = { attencenceAndLeavesApproved: true, claimsApproved: true, idCardSubmitted: true, separationRemarks: 'Done' } as const;
/**
 * The record wraps its days while the steps take plain ones: day('2026-01-20') gives { $date:
 * '2026-01-20T00:00:00.000Z' }.
 */
const day = (text: string) => ({ $date: `${text}T00:00:00.000Z` });
const accepted = { resignationStatus: 'APPROVED', approvedLastWorkingDate: day('2026-01-20') };
const accept = () => acceptResignation('org', { uuid: 'emp-asha' }, '2026-01-20');

it.each<[string, () => Promise<unknown>, object, object, string]>([
  [
    'a resignation',
    () => initiateResignation('org', { empId: 'emp-asha', requestedLastWorkingDate: '2026-01-26', resignationReason: '' }),
    { resignationStatus: 'PENDING', requestedLastWorkingDate: day('2026-01-26') },
    { requestedLastWorkingDate: day('2026-01-06') },
    'There is a request already',
  ],
  ['an acceptance', accept, accepted, { approvedLastWorkingDate: day('2026-01-25') }, alreadyDecided],
  ['a withdrawal', () => withdrawOwnResignation('org', 'emp-asha'), { resignationStatus: 'WITHDRAWN' }, accepted, alreadyDecided],
  [
    'a clearance',
    () => fileResignationClearance('org', 'emp-asha', { ...settled, recoveryAmount: 250 }),
    { ...accepted, resignationMetaData: { clearanceFormData: { ...settled, recoveryAmount: 250 } } },
    { resignationMetaData: { clearanceFormData: { ...settled, recoveryAmount: 25000 } } },
    'filed already',
  ],
  [
    'a clearance after a termination',
    () => fileTerminationClearance('org', 'emp-asha', settled),
    { terminationMetaData: { terminationClearanceFormData: settled } },
    { terminationMetaData: { terminationClearanceFormData: { ...settled, separationRemarks: 'Done, but for the badge' } } },
    'filed already',
  ],
])('%s that is refused has arrived before only when the record holds just that', async (_, take, held, other, failure) => {
  refusal = Object.assign(new Error('Not twice'), { response: { status: 409 } });
  Object.assign(record, held);
  // Passes although the refusal is set, as the record already holds what the step wants; a
  // clearance isn't even sent then.
  await take();
  Object.assign(record, other);
  await expect(take()).rejects.toThrow(failure);
});

it('files no clearance for a resignation that was withdrawn meanwhile', async () => {
  const file = () => fileResignationClearance('org', 'emp-asha', settled);
  record.resignationStatus = 'WITHDRAWN';
  await expect(file()).rejects.toThrow('withdrawn');
  record.resignationStatus = 'APPROVED';
  await file();
  expect(calls).toEqual(['GET emp-asha', 'GET emp-asha', 'PUT update-resignation']);
});

it.each([
  ['another request', { requestedLastWorkingDate: day('2026-01-25') }],
  ['none any more', { resignationStatus: 'WITHDRAWN' }],
])('accepts only the request that the manager has seen, not %s', async (_, meanwhile) => {
  // The seen request names no day, so a wish for 25 January differs from it; a withdrawn record is
  // neither pending nor approved. Both stop before anything is sent.
  Object.assign(record, meanwhile);
  await expect(accept()).rejects.toThrow(changedSince);
  expect(calls).toEqual(['GET emp-asha']);
});
