/** @jest-environment node */
import { startSandbox } from './index';
import { send, signIn } from './testing';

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

  const changed = { ...record, defaultLocation: 'site-south', resignationMetaData: {}, uuid: 'emp-ravi' };
  const put = (token: string) => send(sandbox.url + path, { method: 'PUT', token, body: changed });
  expect((await put((await signIn(sandbox.url, 'emp-asha')).token)).status).toBe(403);
  expect((await put(ravi.token)).status).toBe(200);
  expect((await ravi.get(path)).body).toEqual({ ...changed, uuid: 'emp-priya' });
});

test('tags are found by id, each once', async () => {
  const asha = await signIn(sandbox.url, 'emp-asha');
  const { body } = await asha.get('/cust/tag?tagId=role-guard&tagId=site-north&tagId=role-guard&tagId=none&clientId=501');
  expect(body.map(({ uuid, category }: Record<string, string>) => [uuid, category])).toEqual([
    ['site-north', 'geographical'],
    ['role-guard', 'functional'],
  ]);
  expect((await asha.get('/cust/tag?tagId=')).body).toEqual([]);
});

test('every count of a team equals its list, and follows a face and a termination', async () => {
  const ravi = await signIn(sandbox.url, 'emp-ravi');
  const list = async (query: string, body: object = {}) => {
    const path = `/emp/org/org-demo/employees?${query}&reportsTo=emp-ravi`;
    const { body: found } = await ravi.post(`${path}&pageSize=50`, body);
    expect((await ravi.post(`${path}&isCount=true`, body)).body).toEqual({ count: found.length });
    return found.map(({ uuid }: { uuid: string }) => uuid) as string[];
  };
  expect(await list('isActive=true')).toHaveLength(13);
  expect(await list('isActive=true&function=role-cleaner&location=site-south')).toEqual(['emp-neha']);
  expect(await list('faceRegistration=PENDING')).toEqual(['emp-neha', 'emp-m7', 'emp-m8']);
  const { body: found } = await ravi.get('/emp/org/org-demo/employee/search?key=ASHA&reportsTo=emp-ravi');
  expect(found).toMatchObject([{ uuid: 'emp-asha', defaultRole: 'Guard' }]);

  const terminate = { entityList: ['emp-m7'], terminationDate: '2027-01-01', terminationReason: 'x', terminationType: 'ABSCONDED' };
  const url = `${sandbox.url}/cust/org/org-demo/employee/terminate`;
  expect((await send(url, { method: 'PUT', token: ravi.token, body: terminate })).status).toBe(200);
  expect(await list('faceRegistration=PENDING')).toEqual(['emp-neha', 'emp-m8']);
  expect(await list('x', { termsSieve: { terminatedBy: ['user-ravi'] } })).toEqual(['emp-lata', 'emp-m7']);
});
