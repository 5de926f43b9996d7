/*
 * Runs the tax services against the real store, with http.request replaced by answers queued in
 * the order in which the calls will ask for them. The tests mostly concern timing: late answers,
 * edits made during a save, and answers that were lost. When a service function gains or loses a
 * request, the queues here have to change with it.
 */
import { http } from '@/session';
import { holdAnswer } from '@/session/testing/holdAnswer';
import { onChange } from '@/services/changes';
import { store } from '@/store';
import type { DeclaredTaxItem } from '@/store/types';
import { getITComputations } from './computation';
import { getITDeclarationData, setTaxDeclarationData, updateRegime, updateTaxDeclarationStates } from './declaration';
import { getDeclaratedTaxData, uploadProofs } from './proofs';

// No file is read in these tests, but FormData still needs something to append.
jest.mock('@/platform/files', () => ({ files: { toFormPart: async () => new Blob() } }));

const send = jest.spyOn(http, 'request');
/**
 * Reads the state anew at each call, as an earlier result doesn't change with later actions.
 */
const payroll = () => store.getState().payroll;
const old = { year: '2025-2026', clientId: 501 };
const current = { year: '2026-2027', clientId: 501 };
const record = (value: number) => ({ declaration: { exemptions: [{ internalName: 'LTA', value }] } });
/**
 * Lets pending promise callbacks run first. Needed for reloads that the services start without
 * waiting for them.
 */
const settle = () => new Promise(setImmediate);

beforeEach(() => {
  // The store is shared by all tests here, so each begins with a logout.
  store.dispatch({ type: 'LOGOUT' });
  // Also drops queued answers that a test didn't use, which the next one would otherwise receive.
  send.mockReset();
  jest.spyOn(console, 'warn').mockImplementation();
});

test('a late answer for another year changes neither its declaration nor its proofs', async () => {
  for (const [ask, read] of [
    [(of: typeof old) => store.dispatch(getITDeclarationData(of)), () => [payroll().itDeclarationYear, payroll().itDeclarationData]],
    [
      ({ year, clientId }: typeof old) => store.dispatch(getDeclaratedTaxData('DECLARED_TAX_LOADING', year, clientId)),
      () => [payroll().declaredTaxYear, payroll().declaredTaxData],
    ],
  ] as const) {
    // Gives one release function per answer, so the test decides which request is answered first.
    const [late, next] = [{ declaration: [{ internalName: 'late' }] }, { declaration: [{ internalName: 'next' }] }].map(holdAnswer);
    const asked = [ask(old), ask(current)];
    // The newer question is answered before the older one, whose answer must then be ignored.
    next();
    await asked[1];
    late();
    await asked[0];
    expect(read()).toEqual(['2026-2027', { declaration: [{ internalName: 'next' }] }]);
  }
});

test('a year that could not be loaded holds nothing of the one before', async () => {
  send.mockResolvedValueOnce({ data: record(1) });
  await store.dispatch(getITDeclarationData(old));
  // The second year fails, and the record of the first must be gone: shown under the new year, it
  // would pass for that year's declaration.
  send.mockRejectedValueOnce(new Error('Network Error'));
  await store.dispatch(getITDeclarationData(current));
  expect(payroll()).toMatchObject({ itDeclarationData: {}, error: { payrollItDeclaration: 'Network Error' } });
});

test('a refused save keeps the edits, and a good one loads what was saved', async () => {
  send.mockResolvedValueOnce({ data: record(1) });
  await store.dispatch(getITDeclarationData(current));
  store.dispatch(updateTaxDeclarationStates({ type: 'LTA', value: '1,200' }));
  // A save asks twice: it reads the held record, then sends the PUT. The refusal is therefore
  // second in the queue.
  send.mockResolvedValueOnce({ data: record(1) }).mockRejectedValueOnce(new Error('Closed'));
  await store.dispatch(setTaxDeclarationData(current));
  expect(payroll()).toMatchObject({
    enableSaveButton: true,
    error: { setItDeclaration: 'Closed' },
    taxDeclarationUpdatedData: { declaration: { exemptions: { LTA: { value: '1,200' } } } },
  });

  // In order: the read before the save, the PUT, and the reload after it, which brings the saved
  // 1200.
  for (const data of [record(1), {}, record(1200)]) send.mockResolvedValueOnce({ data });
  await store.dispatch(setTaxDeclarationData(current));
  await settle();
  // The last call is the reload, so the PUT is the one before. The typed '1,200' has become the
  // number 1200.
  expect(send.mock.calls.at(-2)![0].data).toMatchObject({ financialYear: '2026-2027', declaration: { LTA: { value: 1200 } } });
  expect(payroll()).toMatchObject({
    enableSaveButton: false,
    taxDeclaredSuccess: true,
    itDeclarationData: record(1200),
    taxDeclarationUpdatedData: { financialYear: '2026-2027', declaration: {} },
  });
});

test('what is typed while a save is on its way stays, to be saved next', async () => {
  send.mockResolvedValueOnce({ data: record(1) });
  await store.dispatch(getITDeclarationData(current));
  const type = (field: 'LTA' | 'OTHER_EXEMPTIONS') => store.dispatch(updateTaxDeclarationStates({ type: field, value: '5' }));
  type('LTA');
  const release = holdAnswer({});
  const saving = store.dispatch(setTaxDeclarationData(current));
  // The save took its draft before its first wait, so this edit makes a newer draft with the same
  // id. setTaxDeclarationData sees that it has grown and doesn't empty it.
  type('OTHER_EXEMPTIONS');
  release();
  await saving;
  expect(payroll()).toMatchObject({
    enableSaveButton: true,
    taxDeclarationUpdatedData: { declaration: { exemptions: { LTA: { value: '5' }, OTHER_EXEMPTIONS: { value: '5' } } } },
  });
});

test('a save leaves alone what another window has saved since in the same section', async () => {
  const held = (investments: Record<string, number>) => ({
    data: { declaration: { deductions: [{ internalName: '80C', categories: Object.entries(investments).map(([internalName, value]) => ({ internalName, value })) }] } },
  });
  send.mockResolvedValueOnce(held({ PPF: 1, ELSS: 1 }));
  await store.dispatch(getITDeclarationData(current));
  // Two edits of one field, as in typing: the later 70 counts.
  for (const value of ['7', '70']) store.dispatch(updateTaxDeclarationStates({ type: 'deduction80C', field: 'PPF', value }));
  // By the time of the save, ELSS has gone from 1 to 500 elsewhere. The PUT must carry that 500
  // beside the edited PPF, not the 1 from when editing began.
  send.mockResolvedValueOnce(held({ PPF: 1, ELSS: 500 })).mockResolvedValue({ data: {} });
  await store.dispatch(setTaxDeclarationData(current));
  const sent = send.mock.calls.find(([{ method }]) => method === 'PUT')![0].data;
  expect(sent).toMatchObject({ declaration: { PPF: { value: 70 }, ELSS: { value: 500 } } });
});

test('the end of one save changes nothing of the next', async () => {
  jest.useFakeTimers();
  send.mockResolvedValue({ data: {} });
  await store.dispatch(setTaxDeclarationData(current));
  // The success of the first save lasts 2000 ms, so its timer still has 100 ms to go when the
  // second save starts and clears it.
  jest.advanceTimersByTime(1900);
  // Never settles, which keeps the second save loading for the rest of the test.
  send.mockReturnValueOnce(new Promise(() => undefined));
  void store.dispatch(setTaxDeclarationData(current));
  jest.advanceTimersByTime(5000);
  jest.useRealTimers();
  expect(payroll().loading.setItDeclaration).toBe(true);
  // Sent by hand, as the timer would: it ends the success mark but must not end the loading of a
  // save under way.
  store.dispatch({ type: 'PAYROLL_SET_TAX_DECLARATION_SUCCESS', key: 'setItDeclaration', payload: false });
  expect(payroll()).toMatchObject({ taxDeclaredSuccess: false, loading: { setItDeclaration: true } });
});

// The table only builds the thunks. Nothing is sent until the test dispatches them.
test.each([
  ['save', setTaxDeclarationData(old)],
  ['choice of a regime', updateRegime({ ...old, taxRegime: 'NEW_REGIME' })],
])('a late %s of another year leaves the one on screen alone', async (_, change) => {
  const release = holdAnswer({});
  const changing = store.dispatch(change);
  // While the change for 2025-2026 waits, the screen moves on to 2026-2027. isHeld then fails for
  // the old year, so neither a reload nor an emptied draft follows.
  send.mockResolvedValueOnce({ data: record(1) });
  await store.dispatch(getITDeclarationData(current));
  store.dispatch(updateTaxDeclarationStates({ type: 'LTA', value: '5' }));
  release();
  await changing;
  expect(payroll()).toMatchObject({
    itDeclarationYear: '2026-2027',
    itDeclarationData: record(1),
    taxDeclarationUpdatedData: { declaration: { exemptions: { LTA: { value: '5' } } } },
  });
});

test('a chosen regime names the client as the service wants it, and loads the new declaration', async () => {
  store.dispatch({ type: 'USER_DATA', key: 'user', payload: { deployedTo: [{ client: 501 }] } });
  // Even a failed load makes 2026-2027 the held year, without which updateRegime would not load
  // the new declaration.
  send.mockRejectedValueOnce(new Error('There is none'));
  await store.dispatch(getITDeclarationData(current));
  send.mockClear();
  send.mockResolvedValueOnce({ data: {} }).mockResolvedValueOnce({ data: record(0) });
  await store.dispatch(updateRegime({ ...current, taxRegime: 'NEW_REGIME' }));
  await settle();
  // The PUT names the client twice, once from declarationUrl and once through hasClient. The GET
  // has only the first.
  expect(send.mock.calls.map(([{ method, url }]) => `${method} ${url?.split('declarations/')[1]}`)).toEqual([
    'PUT 2026-2027?clientId=501&clientId=501',
    'GET 2026-2027?clientId=501',
  ]);
  expect(payroll().itDeclarationData).toEqual(record(0));
});

test('a proof without an answer counts as handed in when its item has one more, and the list is read again in any case', async () => {
  const reload = jest.fn();
  const stop = onChange('declaration', reload);
  const item = { internalName: 'HRA', sectionName: 'exemptions', fileURI: [{}] } as DeclaredTaxItem;
  const document = { uri: '', name: 'rent.pdf', type: '', size: 0 };
  // The POST gets no answer, and the list read afterwards holds the given proofs.
  const upload = (proofs: object[]) => {
    send.mockRejectedValueOnce(new Error('Network Error')).mockResolvedValueOnce({ data: { declaration: [{ ...item, fileURI: proofs }] } });
    return uploadProofs({ ...current, item, document });
  };
  // The item had one proof: two are more, so the upload counts as done. With one, nothing has
  // arrived and the first error comes through.
  await upload([{}, {}]);
  await expect(upload([{}])).rejects.toThrow('Network Error');
  stop();
  // Once per upload, the failed one included, because uploadProofs tells the change in its finally
  // block.
  expect(reload).toHaveBeenCalledTimes(2);
});

test('a save without an answer has arrived when the record holds the same amounts', async () => {
  const held = (value: number) => ({ data: { declaration: { exemptions: [{ internalName: 'LTA', value }] } } });
  const save = async (value: number) => {
    store.dispatch(updateTaxDeclarationStates({ type: 'LTA', value: '12,000' }));
    // The read before the save finds 0, the PUT is lost, and each later read finds the given
    // value.
    send.mockResolvedValueOnce(held(0)).mockRejectedValueOnce(new Error('Network Error')).mockResolvedValue(held(value));
    return 'answer' in (await store.dispatch(setTaxDeclarationData(current)));
  };
  // '12,000' was sent as 12000, so a record with 12000 proves the arrival and one with 2000
  // doesn't.
  expect([await save(12000), await save(2000)]).toEqual([true, false]);
});

test('a computation without deductions and with a gap among its earnings can be shown', async () => {
  const basic = { displayName: 'Basic', value: 1 };
  send.mockResolvedValueOnce({ data: { earnings: { ytd: [null, basic], projected: null }, deductions: null } });
  expect(await getITComputations('2026-2027', 501)).toEqual({ earnings: { ytd: [basic] } });
});

test("a gateway's web page is no empty answer", async () => {
  // Not just once, as both requests below get the page. The computation rejects, while the
  // declaration resolves and leaves its failure in the store.
  send.mockResolvedValue({ data: '<html>' });
  await expect(getITComputations('2026-2027', 501)).rejects.toThrow();
  await store.dispatch(getITDeclarationData(current));
  expect(payroll().error.payrollItDeclaration).toBe('The answer is no record');
});
