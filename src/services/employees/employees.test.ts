/*
 * Checks the employee and tag look-ups, and the rewriting of a record, against a spied
 * `http.request`, so nothing reaches the network. A test sets what the spy answers, calls the
 * service, then compares the result and often the paths asked for. The `get…` forms are expected
 * to turn a failure into an empty answer, while the `fetch…` forms pass it on.
 */
import { http } from '@/session';
import { changeEmployee, fetchEmployee, fetchTags, getAppliedLeaveUserDetails, getEmpDetail, getSupervisorDetails, getTags } from '.';

const send = jest.spyOn(http, 'request');
/**
 * Lists the paths asked for in the current test, oldest first, with scheme and host cut off so
 * that configured base addresses don't matter.
 */
const asked = () => send.mock.calls.map(([{ url = '' }]) => url.replace(/^https?:\/\/[^/]+/, ''));
const north = { uuid: 'site-north', name: 'North Gate' };

beforeEach(() => {
  send.mockReset();
  jest.spyOn(console, 'warn').mockImplementation();
});

// The sign-in page arrives as a successful answer that is a string. Spreading a string gives one
// key per character, so `{}` is only reached if the text is dropped before `label` spreads it.
it.each([
  ['a record', { data: { uuid: 'emp-asha' } }, { uuid: 'emp-asha' }],
  ['an empty record', { data: {} }, {}],
  ['no network', new Error('Network Error'), {}],
  ["a network's sign-in page", { data: '<html></html>' }, {}],
])('looks up an employee and the user behind a leave: %s', async (_, answer, found) => {
  if (answer instanceof Error) send.mockRejectedValue(answer);
  else send.mockResolvedValue(answer);
  expect(await getEmpDetail('org', 'emp/1')).toEqual(found);
  expect(await getEmpDetail('org', 'emp/1', 'MANAGER')).toEqual({ ...found, CALL_FOR: 'MANAGER' });
  expect(await getAppliedLeaveUserDetails('user-1', 'APPLIED_BY')).toEqual({ ...found, CALL_FOR: 'APPLIED_BY' });
  // The first call, the one without a label, is skipped. The slash in `emp/1` has to arrive as
  // `%2F`, or it would split the id into two path segments.
  expect(asked().slice(1)).toEqual(['/emp/org/org/employee/emp%2F1', '/tavrel/user/user-1']);
});

it('looks up a supervisor without the number left for after their exit, and asks for none where there is none', async () => {
  const [work, later] = [{ type: 'MOBILE', contact: '1' }, { type: 'MOBILE', contact: '2', source: 'RESIGNATION_INPUT' }];
  send.mockResolvedValue({ data: { _id: 'r', contacts: [null, {}, later, work] } });
  const onCompletion = jest.fn();
  const look = (reportsTo: string) => getSupervisorDetails({ userData: { orgId: 'org', reportsTo }, onCompletion });
  expect(await look('emp-ravi')).toEqual({ _id: 'r', contacts: [work] });
  expect(await look('')).toEqual({});
  // With `contacts` still there as null, `getSupervisorDetails` would answer with an empty list.
  // The expected record has no such key, so the null must be gone before that step.
  send.mockResolvedValue({ data: { _id: 'r', contacts: null } });
  expect(await look('emp-ravi')).toEqual({ _id: 'r' });
  send.mockRejectedValue(new Error('Network Error'));
  expect(await look('emp-ravi')).toEqual({});
  expect(onCompletion).toHaveBeenCalledTimes(4);
  // Four look-ups but three requests: an empty `reportsTo` is answered without asking, yet still
  // calls `onCompletion`.
  expect(send).toHaveBeenCalledTimes(3);
});

it('finds tags by id, leaves odd ones out, and tells the caller when it is done', async () => {
  const onDone = jest.fn();
  send.mockResolvedValue({ data: [north, null] });
  expect(await getTags(['site-north', 'a&b', 'site-north'], onDone)).toEqual({ 'site-north': north });
  await getTags();
  // Ids are encoded one by one and repeated ones are kept. Without ids the request is still sent,
  // with an empty `tagId`.
  expect(asked()).toEqual(['/cust/tag?tagId=site-north&tagId=a%26b&tagId=site-north', '/cust/tag?tagId=']);
  send.mockRejectedValue(new Error('Network Error'));
  expect(await getTags(['site-north'], onDone)).toEqual({});
  expect(onDone).toHaveBeenCalledTimes(2);
});

it('tells a failed look-up from an empty one to whoever fetches', async () => {
  send.mockResolvedValue({ data: [] });
  expect(await fetchTags(['gone'])).toEqual({});
  send.mockRejectedValue(new Error('Network Error'));
  await expect(fetchTags(['gone'])).rejects.toThrow('Network Error');
  await expect(fetchEmployee('org', 'emp')).rejects.toThrow('Network Error');
});

it('writes a record back as it came but for the change, with what the app knows nothing of', async () => {
  const record = {
    uuid: 'emp-asha',
    address: { line: '12 Lake Road' },
    category: null,
    noticePeriod: '30',
    employeeId: 7,
    addresses: [null, { addressLine1: 5 }],
    badge: { colours: ['red', null] },
    tags: ['site-north'],
  };
  // The spy hands out `record` itself, so a copy taken beforehand is needed to notice a change
  // made in place.
  const received = structuredClone(record);
  send.mockResolvedValue({ data: record });
  await changeEmployee({ orgId: 'org', empId: 'emp-asha' }, () => ({ tags: ['site-south'] }));
  expect(send).toHaveBeenLastCalledWith(expect.objectContaining({ method: 'PUT', data: { ...received, tags: ['site-south'] } }));

  // The own-record address answers with emp-asha's record, whose `uuid` isn't emp-ravi. The change
  // must stop there, so the paths below end with a read and no second PUT.
  await expect(changeEmployee({ orgId: 'org', empId: 'emp-ravi', isOwn: true }, () => ({}))).rejects.toThrow('not the one');
  expect(asked()).toEqual(['/emp/org/org/employee/emp-asha', '/emp/org/org/employee/emp-asha', '/emp/employee/emp-info']);
});
