/** @jest-environment node */
import { startSandbox } from './index';
import { send, signIn } from './testing';

/**
 * The four tests share this one sandbox and run in order, so what one changes the next one finds.
 * The termination of emp-m7, for example, stays in force for the resignation test.
 */
let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  sandbox = await startSandbox({ port: 0 });
});
afterAll(() => sandbox.close());

test("a manager's change of a record stays, with every field that was sent back", async () => {
  const ravi = await signIn(sandbox.url, 'emp-ravi');
  const path = '/emp/org/org-demo/employee/emp-priya';
  const { body: record } = await ravi.get(path);
  expect(record).toMatchObject({ uuid: 'emp-priya', approvedLastWorkingDate: { $date: expect.any(String) } });

  // The body names another uuid on purpose. The path decides which record is changed, so the last
  // line expects all the sent fields back but still the uuid emp-priya. The empty
  // resignationMetaData must come back too, not be dropped.
  const changed = { ...record, defaultLocation: 'site-south', resignationMetaData: {}, uuid: 'emp-ravi' };
  const put = (token: string) => send(sandbox.url + path, { method: 'PUT', token, body: changed });
  // An employee who is not the manager sends the same body first and is refused, so the 200 that
  // follows depends on who asks and not on what is sent.
  expect((await put((await signIn(sandbox.url, 'emp-asha')).token)).status).toBe(403);
  expect((await put(ravi.token)).status).toBe(200);
  expect((await ravi.get(path)).body).toEqual({ ...changed, uuid: 'emp-priya' });
});

test('tags are found by id, each once', async () => {
  const asha = await signIn(sandbox.url, 'emp-asha');
  // The query names role-guard twice, puts it before site-north and adds an id that has no tag.
  // The answer holds two tags, site-north first, so it follows neither the order nor the repeats
  // of the query, and the unknown id is left out without an error.
  const { body } = await asha.get('/cust/tag?tagId=role-guard&tagId=site-north&tagId=role-guard&tagId=none&clientId=501');
  expect(body.map(({ uuid, category }: Record<string, string>) => [uuid, category])).toEqual([
    ['site-north', 'geographical'],
    ['role-guard', 'functional'],
  ]);
  // An empty id matches nothing; it does not mean that no filter was given.
  expect((await asha.get('/cust/tag?tagId=')).body).toEqual([]);
});

test('every count of a team equals its list, and follows a face and a termination', async () => {
  const ravi = await signIn(sandbox.url, 'emp-ravi');
  // Asks the same question twice, once for the people and once for their number, and fails when
  // the two differ. The list comes as a single page of 50, so the comparison holds only for teams
  // up to that size.
  const list = async (query: string, body: object = {}) => {
    const path = `/emp/org/org-demo/employees?${query}&reportsTo=emp-ravi`;
    const { body: found } = await ravi.post(`${path}&pageSize=50`, body);
    expect((await ravi.post(`${path}&isCount=true`, body)).body).toEqual({ count: found.length });
    return found.map(({ uuid }: { uuid: string }) => uuid) as string[];
  };
  expect(await list('isActive=true')).toHaveLength(13);
  expect(await list('isActive=true&function=role-cleaner&location=site-south')).toEqual(['emp-neha']);
  expect(await list('faceRegistration=PENDING')).toEqual(['emp-neha', 'emp-m7', 'emp-m8']);
  // The key is in capitals and still finds emp-asha, so the search ignores case.
  const { body: found } = await ravi.get('/emp/org/org-demo/employee/search?key=ASHA&reportsTo=emp-ravi');
  expect(found).toMatchObject([{ uuid: 'emp-asha', defaultRole: 'Guard' }]);

  const terminate = { entityList: ['emp-m7'], terminationDate: '2027-01-01', terminationReason: 'x', terminationType: 'ABSCONDED' };
  const url = `${sandbox.url}/cust/org/org-demo/employee/terminate`;
  expect((await send(url, { method: 'PUT', token: ravi.token, body: terminate })).status).toBe(200);
  // Only emp-m7 has gone from the three names found before, though this query says nothing of
  // isActive.
  expect(await list('faceRegistration=PENDING')).toEqual(['emp-neha', 'emp-m8']);
  // The query "x" filters nothing; the sieve in the body does. It wants the user id of the
  // manager, user-ravi, and not the employee id emp-ravi that reportsTo takes.
  expect(await list('x', { termsSieve: { terminatedBy: ['user-ravi'] } })).toEqual(['emp-lata', 'emp-m7']);
});

test('a resignation goes its way between an employee and the manager', async () => {
  const [asha, ravi] = [await signIn(sandbox.url, 'emp-asha'), await signIn(sandbox.url, 'emp-ravi')];
  const org = '/emp/org/org-demo';
  // A UTC date without a time: 20 days from 2027-01-01T10:00Z gives 2027-01-21.
  const inDays = (count: number) => new Date(Date.now() + count * 24 * 3600_000).toISOString().slice(0, 10);
  const ask = () =>
    asha.post(`${org}/initiate-resignation`, [{ empId: 'emp-asha', requestedLastWorkingDate: inDays(20), resignationReason: 'Health' }]);
  // The changes are spread last, so they can add to the approval or replace a part of it.
  const accept = (changes: object = {}) =>
    send(`${sandbox.url}${org}/update-resignation`, {
      method: 'PUT', token: ravi.token,
      body: [{ empId: 'emp-asha', resignationStatus: 'APPROVED', approvedLastWorkingDate: inDays(22), ...changes }],
    });
  const withdraw = (person: typeof asha) => person.post(`${org}/withdraw-resignation`, { empIds: ['emp-asha'], resignationStatus: 'WITHDRAWN' });
  const pending = async () => (await ravi.get(`${org}/resignations/reportsTo/emp-ravi?isCount=true&status=PENDING`)).body.count;
  const own = async () => (await asha.get('/emp/employee/emp-info')).body;

  // Other people's resignations may be waiting already, so the count is compared with this one and
  // not with a fixed number.
  const before = await pending();
  expect((await ask()).status).toBe(200);
  expect((await ask()).status).toBe(409);
  expect(await pending()).toBe(before + 1);
  // The manager can't withdraw a resignation that is still pending. After the approval the same
  // call succeeds.
  expect((await withdraw(ravi)).status).toBe(409);
  expect((await accept()).status).toBe(200);
  expect(await own()).toMatchObject({ resignationStatus: 'APPROVED', approvedLastWorkingDate: { $date: expect.stringContaining(inDays(22)) } });
  // An approved resignation may be approved again, which is how the clearance form is added to it.
  expect((await accept({ resignationMetaData: { clearanceFormData: { separationRemarks: 'x' } } })).status).toBe(200);
  expect((await withdraw(ravi)).body).toEqual([{ uuid: 'emp-asha' }]);
  expect(await own()).toMatchObject({ resignationStatus: 'WITHDRAWN', resignationWithdrawnBy: 'emp-ravi' });

  expect((await ask()).status).toBe(409); // too early
  // Without a cooling period the next resignation may follow a withdrawn one at once.
  sandbox.control.setResignationRules({ coolingPeriod: 0 });
  expect((await ask()).status).toBe(200);
  expect((await withdraw(asha)).body).toEqual([{ uuid: 'emp-asha' }]);
  // With a cooling period of 15 days, an end 15 days ago is still too early and one 16 days ago is
  // not, so the last day belongs to the period.
  sandbox.control.endResignation({ empId: 'emp-asha', status: 'REJECTED', daysAgo: 15 });
  sandbox.control.setResignationRules({ coolingPeriod: 15 });
  expect((await ask()).status).toBe(409);
  sandbox.control.endResignation({ empId: 'emp-asha', status: 'REJECTED', daysAgo: 16 });
  expect((await ask()).status).toBe(200);
});
