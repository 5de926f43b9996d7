/*
 * Runs the log thunks on the app's own store while the HTTP client's request method is stubbed,
 * then checks the store's logs and the requests that went out. Held answers let a test decide in
 * which order responses arrive; queued ones are used up in the order of the calls. The first group
 * covers loading a period, the second sending, refusing, repeating and withdrawing corrections.
 */
import { AxiosError } from 'axios';
import { alreadyDecided, failureMessage } from '@/services/requests';
import { http } from '@/session';
import { holdAnswer } from '@/session/testing/holdAnswer';
import { store } from '@/store';
import { personLoaded } from '@/store/testing/personLoaded';
import type { EditLogPayload } from '@/store/types';
import { cancelLogRequest, createdLog, deleteLog, forgetCorrection } from './corrections';
import { getEmpLogs } from './service';

// Jest lifts this call above the imports, so the modules under test load the stub and not the real
// events service.
jest.mock('@/services/events', () => ({ createEvent: jest.fn() }));

/**
 * The stub sits below the request helpers, so the addresses, bodies and error messages checked
 * here are built by the real code.
 */
const send = jest.spyOn(http, 'request');
const logs = () => store.getState().logs;
/**
 * Carries a response, as Axios errors do when the server answered with a failing status. The bare
 * errors below have none and stand for a lost connection.
 */
const refused = (status: number, data: unknown) =>
  new AxiosError('Request failed', 'ERR', undefined, null, { status, data } as AxiosError['response']);

beforeEach(() => {
  // The tests share one store, so each starts with a logout and then the same person, whose org
  // and asha turn up in the addresses below.
  store.dispatch({ type: 'LOGOUT' });
  store.dispatch(personLoaded({ orgId: 'org', user: { empId: 'asha' } }));
  // Also forgets the recorded calls, so that call 0 is the first request of the test at hand.
  send.mockReset();
  jest.spyOn(console, 'warn').mockImplementation();
});

describe('the logs of a period', () => {
  const ask = (empId = '', key?: 'refreshLogs', type: 'week' | 'month' = 'week') =>
    store.dispatch(getEmpLogs({ startDate: '2027-01-03', endDate: '2027-01-09', type, empId, key }));

  it('are those of whoever was asked for last', async () => {
    // Answers are handed out in the order of the asks, so the first belongs to the own logs. They
    // are released the other way round below.
    const [own, members] = [holdAnswer([{ siteId: 'own' }]), holdAnswer([null, { siteId: 'member' }])];
    const asked = [ask(), ask('emp-imran')];
    members();
    own();
    await Promise.all(asked);
    // The own logs arrive last but were asked for first, so they are dropped. The null entry is
    // gone too, as the list must match in length.
    expect(logs().logs.week).toMatchObject([{ siteId: 'member' }]);
    expect(send.mock.calls[1][0].url).toMatch(/\?startDate=2027-01-03&endDate=2027-01-09&empId=emp-imran$/);

    // A failed load mustn't leave the member's logs standing under the signed-in person: the owner
    // is empty again and the week has no logs.
    send.mockRejectedValueOnce(new AxiosError('Network Error'));
    await ask();
    expect(logs()).toMatchObject({ logs: { week: undefined }, logsOwner: { week: '' }, error: { logs: 'Network Error' } });

    // A successful refresh also clears the error that the earlier load left under its own key.
    send.mockResolvedValueOnce({ data: [] });
    await ask('', 'refreshLogs');
    expect(logs().error).toMatchObject({ logs: false, refreshLogs: false });
  });

  it("are waited for while the other tab's come", async () => {
    const [week, month] = [holdAnswer([{ siteId: 'week' }]), holdAnswer([{ siteId: 'month' }])];
    // Asking for the month drops the week's load. Its answer still comes in first, and must not
    // end the loading flag that the month now relies on.
    const asked = [ask(), ask('', undefined, 'month')];
    week();
    await asked[0];
    expect(logs()).toMatchObject({ logs: { month: undefined }, loading: { logs: true } });
    month();
    await asked[1];
    expect(logs()).toMatchObject({ logs: { month: [{ siteId: 'month' }] }, loading: { logs: false } });
  });
});

describe('a correction', () => {
  // The elapsed time fits the two times: nine hours are 32400 seconds.
  const editLogPayload: EditLogPayload = {
    action: 'UPDATE',
    shiftId: 'day',
    siteId: 'north',
    loginTime: '2027-01-04 03:30:00',
    logoutTime: '2027-01-04 12:30:00',
    elapsedTime: 32400,
    regularisationReason: 'early out',
    othersRemark: '',
    _id: 'log-1',
  };
  const edit = (empId?: string) => store.dispatch(createdLog({ empId, editLogPayload }));
  const sent = (call = 0) => send.mock.calls[call][0];

  it('goes out for oneself or for a team member, whose days are then counted again', async () => {
    send.mockResolvedValue({ data: {} });
    await edit();
    expect(sent()).toMatchObject({
      url: expect.stringMatching(/org\/org\/emp\/asha\/edit-logs$/),
      data: { loginSource: 'DEVICE', logoutSource: 'DEVICE', ...editLogPayload, isSelfRegularised: true },
    });
    expect(logs()).toMatchObject({ editLogsSuccess: { createLogs: true }, loading: { createLogs: false } });

    // The login time is no readable date on purpose: it has to reach the service unchanged.
    await store.dispatch(
      deleteLog({ siteId: 'north', logId: 'log-1', regularisationReason: 'early out', loginTime: 'as given', empId: 'imran' }),
    );
    expect(sent(1)).toMatchObject({
      url: expect.stringMatching(/emp\/imran\/edit-logs$/),
      data: { action: 'DELETE', loginTime: 'as given', isOthersLogRegularised: true },
    });
    // Being the third call, this also shows that the own correction before it asked for no new
    // count; only the one for a team member does.
    expect(sent(2).url).toMatch(/emp\/imran\/log-stats\/currentMonth$/);

    await store.dispatch(cancelLogRequest({ logId: 'log-1', loginTime: '', empId: 'imran' }));
    // An exact match, unlike the ones above: the login time given to the call must not go out with
    // the request.
    expect(sent(3).data).toEqual({
      regularisationType: 'employeeRegularisation',
      empId: 'imran',
      data: { logId: 'log-1', regularisationStatus: 'REJECTED' },
    });
    expect(logs().cancelLogSuccess).toBe(true);
  });

  /** Of a shift that still runs. */
  const overlap = { _id: 'log-2', loginTime: { $date: 'a' } };

  it.each([
    ['overlapping logs', { status: 'failure', message: 'Taken', previousLogs: [overlap, null] }, [overlap], 'Taken'],
    ['a message alone', { status: 'failure', message: 'Closed' }, [], 'Closed'],
  ])('is refused with %s', async (_, data, previousLogs, editLogsMessage) => {
    // The response itself succeeds, and the refusal is told by its status field. A null among the
    // previous logs is dropped, and a missing list counts as an empty one.
    send.mockResolvedValueOnce({ data });
    await edit();
    expect(logs()).toMatchObject({
      previousLogs,
      editLogsMessage,
      newLog: editLogPayload,
      editLogsSuccess: { createLogs: false },
    });
  });

  // The last two columns are the message that is kept and whether it counts as a server error. An
  // HTML page gives no message, so false stands in its place; of these rows only the 400 with an
  // error message isn't a server error.
  it.each([
    ['a refusal', refused(400, { errorMessage: 'Too late' }), 'Too late', false],
    ['a plain text', refused(403, 'The month is closed'), 'The month is closed', true],
    ['no answer', new AxiosError('Network Error'), 'Network Error', true],
    ["a network's sign-in page", { data: '<html>Sign in</html>' }, false, true],
    ['a gateway that has no service behind it', refused(502, '<html>Bad gateway</html>'), false, true],
  ])('fails with %s', async (_, answer, message, isServerError) => {
    // A row holds either an error to throw or a response to return, so one stub serves them all.
    send.mockImplementationOnce(async () => {
      if (answer instanceof Error) throw answer;
      return answer;
    });
    await edit('imran');
    expect(logs()).toMatchObject({ error: { createLogs: message }, isServerError });
    // A successful correction for a team member would ask for the day count; after a failure
    // nothing has changed that needs counting.
    expect(send.mock.calls.filter(([{ url }]) => url?.includes('log-stats'))).toEqual([]);
  });

  const lost = new AxiosError('Network Error');
  const { loginTime, logoutTime, regularisationReason } = editLogPayload;
  // The log as it was before the correction: login at 03:00:00, where the payload asks for
  // 03:30:00. A waiting correction leaves that time in place and holds the requested ones under
  // its own key.
  const stored = { _id: 'log-1', siteId: 'north', shiftId: 'day', loginTime: '2027-01-04 03:00:00', logoutTime };
  const waiting = { ...stored, action: 'UPDATE', regularisationReason, regularisationStatus: 'AWAITING_APPROVAL' };
  const asked = { ...waiting, regularisation: { loginTime, logoutTime } };

  /** Sends it once more after a try whose answer was lost. The service refuses it, and holds these logs. */
  const sendAgain = async (request: ReturnType<typeof createdLog>, held: object[], answer: Error | object = lost) => {
    store.dispatch(forgetCorrection());
    // Two answers are queued, and their order matters: the first is for the repeated request, the
    // second for the look at the logs around the login that follows it.
    if (answer instanceof Error) send.mockRejectedValueOnce(answer);
    else send.mockResolvedValueOnce({ data: answer });
    send.mockResolvedValueOnce({ data: [{ siteId: 'north', logs: held }] });
    const outcome = await store.dispatch(request);
    return 'error' in outcome ? failureMessage(outcome.error) : 'done';
  };

  // A repeat counts as done only if the held log shows the same request. A logout at 12:00:00
  // instead of 12:30:00, another shift or a waiting deletion leaves the failure standing.
  it.each<[string, object, object[], string]>([
    ['waits for just these times', {}, [asked], 'done'],
    ['waits for other times', {}, [{ ...asked, regularisation: { loginTime, logoutTime: '2027-01-04 12:00:00' } }], 'Network Error'],
    ['waits at another shift', {}, [{ ...asked, shiftId: 'night' }], 'Network Error'],
    ['is to be deleted', {}, [{ ...waiting, action: 'DELETE', loginTime }], 'Network Error'],
    ["is a team member's and holds already", { empId: 'imran' }, [{ ...stored, loginTime }], 'done'],
  ])('that is sent again has arrived, or not, when the log %s', async (_, who, held, expected) => {
    store.dispatch({ type: 'ORG_CONFIG_DATA', key: 'orgConfig', payload: { isHierarchicalViewEnabled: true } });
    expect(await sendAgain(createdLog({ ...who, editLogPayload }), held)).toBe(expected);
  });

  it("isn't in its own way when it's sent again", async () => {
    // A new log has no id yet, so the repeat can only be recognised by what it contains.
    const { _id, ...times } = editLogPayload;
    const again = createdLog({ editLogPayload: { ...times, action: 'CREATE' } });
    const inTheWay = { status: 'failure', message: 'Taken', previousLogs: [overlap] };
    // Here the log in the way is the request's own first arrival. In the next case only a log with
    // the login 03:00:00 is held, so the refusal stands.
    expect(await sendAgain(again, [{ ...waiting, action: 'CREATE', loginTime }], inTheWay)).toBe('done');
    expect(await sendAgain(again, [stored], inTheWay)).toBe('Taken');
    expect(logs().previousLogs).toEqual([overlap]);
  });

  it.each<[string, EditLogPayload['action'] | 'DELETE', object[], string]>([
    ['is refused', 'UPDATE', [{ regularisationStatus: 'REJECTED' }], 'done'],
    ['was a new one and is gone', 'CREATE', [], 'done'],
    ['is gone, as its deletion was approved', 'DELETE', [], alreadyDecided],
    ['still waits', 'UPDATE', [{ regularisationStatus: 'AWAITING_APPROVAL' }], 'Network Error'],
    ['has been approved meanwhile', 'UPDATE', [{}], alreadyDecided],
  ])('counts as taken back, or not, when its answer was lost and the log %s', async (_, action, found, expected) => {
    // Every found log gets the same id and login; an empty list stays empty and means the log is
    // gone.
    const held = found.map((log) => ({ _id: 'log-1', loginTime, ...log }));
    expect(await sendAgain(cancelLogRequest({ logId: 'log-1', loginTime, action }), held)).toBe(expected);
  });

  it('that asks for a deletion has arrived when the log is gone, also from the days beside the phone’s', async () => {
    expect(await sendAgain(deleteLog({ siteId: 'north', logId: 'log-1', regularisationReason, loginTime }), [])).toBe('done');
    // The login is on 4 January, so the look-up spans the 3rd to the 5th.
    expect(sent(1).url).toContain('?startDate=2027-01-03&endDate=2027-01-05');
  });

  it('leaves nothing to the next one, not even a late answer', async () => {
    const answer = holdAnswer({ status: 'failure', previousLogs: [overlap] });
    const asked = edit();
    // Forgetting ends the loading flag at once, with the request still on its way. The refusal
    // released afterwards must not bring back its overlapping logs.
    store.dispatch(forgetCorrection());
    expect(logs().loading.createLogs).toBe(false);
    answer();
    await asked;
    expect(logs()).toMatchObject({ previousLogs: [], newLog: undefined, editLogsSuccess: { createLogs: false } });
  });
});
