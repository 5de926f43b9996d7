/** @jest-environment node */
import { startSandbox } from './index';
import { send, signIn } from './testing';

/**
 * One sandbox serves all the tests, so what a test saves can still be there for the next.
 */
let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  // Port 0 lets the system pick a free one, so addresses are built from `sandbox.url`. The fixed
  // time puts the tests in the middle of a month, which the February payslip depends on.
  sandbox = await startSandbox({ port: 0, now: new Date('2027-02-10T03:20:00Z') });
});
afterAll(() => sandbox.close());

const path = '/payroll/v1/investment-declarations';
const client = '?clientId=501';

/**
 * Signs the person in and binds the token: `put` gives the whole answer so that its status can be
 * checked, `read` only the body.
 */
async function open(person: string) {
  const { token, get } = await signIn(sandbox.url, person);
  const put = (year: string, body: object) => send(`${sandbox.url}${path}/${year}${client}`, { method: 'PUT', token, body });
  return { token, put, read: async (what: string) => (await get(`${path}/${what}${client}`)).body };
}

test('a payslip follows the days that somebody is paid for', async () => {
  const { get } = await signIn(sandbox.url, 'emp-asha');
  const payslip = async (period: string) => (await get(`/payroll/v1/payrolls${client}&period=${period}`)).body;
  // January is over at the fixed time, so all 31 days count. For February the first earning is
  // 15,000 × 8.5 / 28 = 4,553.57, rounded to 4,554; an empty object accepts whatever the other two
  // hold.
  expect(await payslip('2027-01')).toMatchObject({ musterRoll: { TPD: 31 }, salary: { totalPayout: 23_000 } });
  // Until the tenth: absent on one day, for half of another.
  expect(await payslip('2027-02')).toMatchObject({ musterRoll: { TPD: 8.5 }, salary: { earnings: [{ value: Math.round((15_000 * 8.5) / 28) }, {}, {}] } });
  // March hasn't begun.
  expect(await payslip('2027-03')).toEqual({});
});

test('a chosen regime creates the declaration of its year', async () => {
  const { put, read } = await open('emp-ravi');
  // This has to come before the save, which creates the declaration.
  expect(await read('2026-2027')).toMatchObject({ errorType: 'tax.declaration.does.not.exist' });
  await put('2026-2027', { taxRegime: 'NEW_REGIME', financialYear: '2026-2027' });
  expect(await read('2026-2027')).toMatchObject({ selectedRegimeName: { displayName: 'New Regime' } });
  // The year in the address and the one in the body differ, so the save is refused.
  expect((await put('2025-2026', { taxRegime: 'OLD_REGIME', financialYear: '2026-2027' })).status).toBe(400);
});

test('a save changes what it names and nothing else', async () => {
  const { put, read } = await open('emp-asha');
  const amounts = async (year: string) => {
    const { declaration } = await read(year);
    // The two groups stay apart because both have an item named `OTHER_DEDUCTIONS`; in one map the
    // later would replace the earlier.
    const [investments, others] = declaration.deductions.map(({ categories }: { categories: { internalName: string }[] }) =>
      Object.fromEntries(categories.map((item) => [item.internalName, item])),
    );
    return { declaration, investments, others };
  };
  const save = (year: string, declaration: object) => put(year, { financialYear: year, taxRegime: 'OLD_REGIME', declaration });

  const before = await amounts('2026-2027');
  await save('2026-2027', { PPF: { value: 100 }, OTHER_DEDUCTIONS: { value: 5 } });
  const after = await amounts('2026-2027');
  // `LIFE_INSURANCE_PREMIUM` wasn't named in the save and keeps its 12,000.
  expect(after.investments).toMatchObject({ PPF: { value: 100 }, OTHER_DEDUCTIONS: { value: 5 }, LIFE_INSURANCE_PREMIUM: { value: 12000 } });
  expect(after).toMatchObject({ others: before.others, declaration: { exemptions: before.declaration.exemptions } });
  // With `NPS` named too, the 9 lands in the second group, and the first keeps its 5.
  await save('2026-2027', { PPF: { value: 1 }, NPS: { value: 2 }, OTHER_DEDUCTIONS: { value: 9 } });
  expect(await amounts('2026-2027')).toMatchObject({ investments: { OTHER_DEDUCTIONS: { value: 5 } }, others: { OTHER_DEDUCTIONS: { value: 9 } } });

  // For this year `value` stays at 150,000 and the saved 7 appears as `declaredAmount`; the rent
  // of 8 likewise stands beside 8,000.
  await save('2025-2026', { PPF: { value: 7 }, HRA: { meta: { monthlyRental: 8 } } });
  expect(await amounts('2025-2026')).toMatchObject({
    investments: { PPF: { value: 150000, declaredAmount: 7 } },
    declaration: { exemptions: [{ metaData: [{ monthlyRental: 8000, declaredmonthlyRental: 8 }] }, {}] },
  });
});

test('a proof stands beside its item and opens', async () => {
  const { token, read } = await open('emp-asha');
  // The boundary "x" must match the header below, and the part's name says which item the proof
  // belongs to.
  const form = '--x\r\nContent-Disposition: form-data; name="HRA"; filename="rent.pdf"\r\nContent-Type: application/pdf\r\n\r\n%PDF\r\n--x--\r\n';
  const upload = (year: string) =>
    send(`${sandbox.url}${path}/bulk-file-upload/${year}${client}&clientId=501`, {
      method: 'POST',
      token,
      headers: { 'Content-Type': 'multipart/form-data; boundary=x' },
      body: Buffer.from(form),
    });
  expect((await upload('2026-2027')).status).toBe(200);
  const proofsOf = async (year: string) => (await read(`declared-taxes/${year}`)).declaration[0].fileURI;
  const [{ signedUrl }] = await proofsOf('2026-2027');
  // No token is passed, so the signed address has to be enough by itself.
  expect(await send(signedUrl)).toMatchObject({ status: 200, body: '%PDF' });
  // The upload went to one year and must not show in the other.
  expect(await proofsOf('2025-2026')).toEqual([]);
});
