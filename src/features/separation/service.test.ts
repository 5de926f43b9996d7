import { http } from '@/session';
import { acceptResignation, fileResignationClearance, initiateResignation, setExitContacts, withdrawOwnResignation } from './service';

const mockRead = async () => (await http.request({ url: '/emp-info' })).data as unknown;
jest.mock('@/services/user', () => ({ fetchOwnRecord: () => mockRead() }));

const record: Record<string, unknown> = {};
const calls: string[] = [];
let refusal: Error | undefined;

beforeEach(() => {
  calls.length = 0;
  refusal = undefined;
  Object.keys(record).forEach((field) => delete record[field]);
  Object.assign(record, { uuid: 'emp-asha', resignationStatus: 'PENDING', contacts: null, addresses: [null] });
  jest.spyOn(http, 'request').mockImplementation(async ({ method = 'GET', url = '', data }) => {
    calls.push(`${method} ${url.split('/').at(-1)!.split('?')[0]}`);
    await new Promise((resolve) => setTimeout(resolve, 5));
    if (method === 'GET') return { data: { ...record } };
    if (refusal) throw refusal;
    if (url.includes('withdraw')) record.resignationStatus = 'WITHDRAWN';
    else Object.assign(record, typeof data === 'string' ? JSON.parse(data) : data);
    return { data: [{ uuid: 'emp-asha' }] };
  });
});

const contacts = { phone: '9876543210', emailID: 'home@mail.invalid', address: '12 Lake Road' };

it('keeps a withdrawal that follows while the contacts are still on their way', async () => {
  await Promise.all([setExitContacts('org', 'emp-asha', contacts), withdrawOwnResignation('org', 'emp-asha')]);
  expect(record).toMatchObject({ resignationStatus: 'WITHDRAWN', contacts: [], addresses: [null] });
  expect(calls[2]).toBe('POST withdraw-resignation');
});

it('takes a second try for done when the first one has arrived, and no other refusal', async () => {
  refusal = Object.assign(new Error('There is a request already'), { response: { status: 409 } });
  const resignation = { empId: 'emp-asha', requestedLastWorkingDate: '2026-01-20', resignationReason: '' } as const;
  await initiateResignation('org', resignation);
  record.resignationStatus = '';
  await expect(initiateResignation('org', resignation)).rejects.toThrow('already');

  Object.assign(record, { resignationStatus: 'APPROVED', approvedLastWorkingDate: { $date: '2026-01-20T00:00:00.000Z' } });
  const accept = (approvedLastWorkingDate: '2026-01-20' | '2026-01-25') => acceptResignation('org', { empId: 'emp-asha', approvedLastWorkingDate });
  await accept('2026-01-20');
  await expect(accept('2026-01-25')).rejects.toThrow('already');
});

it('files no clearance for a resignation that was withdrawn meanwhile', async () => {
  const file = () =>
    fileResignationClearance(
      'org',
      { empId: 'emp-asha', approvedLastWorkingDate: '2026-01-20' },
      { attencenceAndLeavesApproved: true, claimsApproved: true, idCardSubmitted: true, separationRemarks: 'Done' },
    );
  record.resignationStatus = 'WITHDRAWN';
  await expect(file()).rejects.toThrow('withdrawn');
  record.resignationStatus = 'APPROVED';
  await file();
  expect(calls).toEqual(['GET emp-asha', 'GET emp-asha', 'PUT update-resignation']);
});
