/*
 * Runs the team thunks against the real store, with the HTTP request, the position, the file
 * module and the alert replaced. The tests check three things: the addresses and bodies that are
 * sent, what the state holds after odd or failing answers, and what a save, a termination or a
 * face upload does when the record has changed or the network fails. Answers are chosen by pieces
 * of method and address, and a one-off answer set on send is used up before them, so the order of
 * requests matters where one is set.
 */
import { AxiosError } from 'axios';
import { changedSince, failureMessage } from '@/services/requests';
import { http } from '@/session';
import { store, type AppThunk } from '@/store';
import { personLoaded } from '@/store/testing/personLoaded';
import { getEmployeeTerminated, updateEmployeeDetails, type TerminationPayload } from './changes';
import { getEmployeeDetails } from './details';
import { registerEmployeeFace } from './faces';
import { getEmpAttendanceList, getEmpTavrelMetrics } from './figures';
import { getEmployeeCount, getEmployeeList, getEmployeePage, getPendingFaceRegList } from './members';
import { getEmployeeSearchList } from './search';
import { getSiteList } from './sites';
import { getSiteRoleFilter, getTagSearch } from './tags';

// Jest lifts these mocks above the imports, so the thunks get the replacements when they are
// loaded.
jest.mock('@/platform/files', () => ({}));
// A fixed position makes the address of the site list predictable: latitude=12.97 and
// longitude=77.59.
jest.mock('@/services/geofence', () => ({ getLatLong: async () => ({ latitude: 12.97, longitude: 77.59 }) }));
/**
 * The name has to begin with "mock", or Jest refuses its use inside the lifted factory below.
 */
const mockNotice = jest.fn();
// The arrow function looks mockNotice up when an alert is shown. Handing it over directly could
// read it before it is set.
jest.mock('@/ui/kit/overlays/showAlertMessage', () => ({ showAlertMessage: (...said: string[]) => mockNotice(...said) }));

const send = jest.spyOn(http, 'request');
const team = () => store.getState().team;
/**
 * Only path and query are compared, whatever server is configured.
 */
const asked = () => send.mock.calls.map(([{ url = '' }]) => url.replace(/^https?:\/\/[^/]+/, ''));
/**
 * An Axios error with the code of a lost connection, so that it is handled as a network failure
 * and not as a refusal by the server.
 */
const network = new AxiosError('Network Error', 'ERR_NETWORK');

/** Answers by a piece of the address; what isn't named has no network. */
const answer = (answers: Record<string, unknown>) =>
  send.mockImplementation(async ({ url = '', method }) => {
    // The method is part of the text that is searched, so "PUT " or "POST" can answer by method
    // alone. With several matches the first key wins.
    const found = Object.keys(answers).find((piece) => `${method} ${url}`.includes(piece));
    if (!found) throw network;
    return { data: answers[found] };
  });

/**
 * Switches the hierarchical view, on which the count of reportees depends.
 */
const configure = (isHierarchicalViewEnabled: boolean) =>
  store.dispatch({ type: 'ORG_CONFIG_DATA', payload: { isHierarchicalViewEnabled } });

// One store serves all the tests, so each begins with a logout, a newly loaded person and the
// hierarchical view on. Resetting send also removes one-off answers that a test has left unused.
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  store.dispatch({ type: 'LOGOUT' });
  store.dispatch(personLoaded({ orgId: 'org', user: { empId: 'ravi' } }));
  configure(true);
  send.mockReset();
  mockNotice.mockReset();
});

/**
 * Shared by the termination tests; one of them spreads it into a record to play a termination by
 * somebody else.
 */
const termination: TerminationPayload = {
  clientIds: [], entityList: ['asha'], location: 'north',
  terminationDate: '2026-03-05', terminationType: 'ABSCONDED', terminationReason: 'Gone',
};
/**
 * Two roles and one site show both forms: several values are joined by an encoded comma, a single
 * one stands alone.
 */
const filterTags = { role: ['guard', 'cleaner'], site: ['north'] };

// Each row pairs a thunk with the exact address, including the order of the parameters. "R&D 1"
// shows the encoding, "tara" a manager who was named, and "ravi" the user as the default.
it.each<[AppThunk<Promise<unknown>>, string]>([
  [
    getEmployeeCount({ filterTags, reprteeId: 'tara' }),
    '/emp/org/org/employees?isActive=true&function=guard%2Ccleaner&location=north&isCount=true&isFendraApp=true&reportsTo=tara',
  ],
  [
    getEmployeeList({ pageSize: 4 }),
    '/emp/org/org/employees?isActive=true&pageNumber=1&pageSize=4&allDetails=true&isFendraApp=true&reportsTo=ravi',
  ],
  [
    getPendingFaceRegList({ filterTags }, 2),
    '/emp/org/org/employees?faceRegistration=PENDING&isActive=true&function=guard%2Ccleaner&location=north&pageNumber=2&pageSize=10&allDetails=true&isFendraApp=true&reportsTo=ravi',
  ],
  [
    getEmployeeSearchList({ searchedText: 'R&D 1', isFacePending: true }),
    '/emp/org/org/employee/search?isActive=true&faceRegistration=PENDING&pageNumber=1&key=R%26D%201&decryptContact=true&category=profile&allDetails=true&roleName=true&reportsTo=ravi',
  ],
  [
    getSiteList({ searchedText: 'R&D' }),
    '/tavrel/org/org/employee-site-list?latitude=12.97&longitude=77.59&pageNumber=1&searchText=R%26D',
  ],
  [
    getEmpAttendanceList({ date: '2026-03-05', updatedPayload: { siteId: 'north', status: ['PRESENT'] } }),
    '/tavrel/org/org/metrics/employee-list?date=2026-03-05&pageNumber=1&pageSize=10',
  ],
  [
    getSiteRoleFilter({ location: ['north', 'south'] }),
    '/cust/org/org/app-tags?type=site&product=Tavrel&locations=north%2Csouth',
  ],
  [
    getTagSearch({ type: 'role', searchedText: 'night guard' }),
    '/cust/org/org/tags/search?key=night%20guard&category=functional&isFendraApp=true',
  ],
])('asks by the address that the service knows: %#', async (question, address) => {
  // Every request fails, which doesn't matter here: the address is recorded before the failure.
  answer({});
  // The page thunks reject when their request fails, and that must not end the test before the
  // address is compared.
  await store.dispatch(question).catch(() => undefined);
  // Only the first request counts, so later ones for faces or reportees can't disturb the
  // comparison.
  expect(asked()[0]).toBe(address);
});

// The same shift is asked about twice, and only the day and isToday differ. The bodies have to
// differ in shape: single ids for today, lists for the other day.
it('asks for the figures of today and of other days in their own ways', async () => {
  answer({ '/metrics': { noShow: 2 }, '/logs/stats': { ABSENT: 1 } });
  const shift = { siteId: 'north', siteName: 'North Gate', isSite: false, shiftId: 'day' };
  await store.dispatch(getEmpTavrelMetrics({ ...shift, date: '2026-03-05', isToday: true }));
  expect(team().empTavrelMetrics).toEqual({ noShow: 2 });
  await store.dispatch(getEmpTavrelMetrics({ ...shift, date: '2026-03-04', isToday: false }));
  // Axios calls the body "data". The first body is compared in full, the second only in the fields
  // named here.
  expect(send.mock.calls.map(([{ data }]) => data)).toEqual([
    { siteId: 'north', shiftId: 'day' },
    expect.objectContaining({ locations: ['north'], siteNames: ['North Gate'], isSupervisor: 'true', shiftIds: ['day'] }),
  ]);
});

// Goes through a first and a further page, and checks both the returned rows and the counts that
// are stored beside them.
it("gives the pages of the manager's own list with faces and reportees", async () => {
  answer({
    'pageNumber=1': [{ uuid: 'asha', orgId: 'org' }],
    'pageNumber=2': [{ uuid: 'tara', orgId: 'org' }],
    'emp/asha/face-registration': { faceUrl: 'faces/asha.jpg' },
    'getReporteesReportee/count': [{ _id: 'tara', count: 2 }],
  });
  // The path of the face comes from a request of its own for each row, matched by the third
  // answer.
  expect(await store.dispatch(getEmployeePage({}, 1))).toMatchObject([{ empId: 'asha', empFace: 'faces/asha.jpg' }]);
  // No answer is set for tara's face, and her row has to arrive all the same.
  expect(await store.dispatch(getEmployeePage({}, 2))).toMatchObject([{ empId: 'tara' }]);
  // Only tara is among the answered counts, so there is no entry for asha, not even a zero.
  expect(team().reporteesCountObj).toEqual({ tara: 2 });
});

// The sites and the permissions must arrive in one step, or the screen could for a moment show
// sites with outdated permissions.
it('knows whose people may be seen as soon as the sites show', async () => {
  answer({ 'employee-site-list': { list: [{ siteId: 'north' }], permittedSites: ['north'], permittedFunctions: null } });
  const seen: object[] = [];
  // Runs after each dispatch and notes the permissions whenever sites are present. The first note
  // is the one that matters, since a later one would hide a gap between two dispatches.
  const stop = store.subscribe(() => {
    const { siteList, permittedSites, permittedFunctions } = team();
    if (siteList.length > 0) seen.push({ permittedSites, permittedFunctions });
  });
  await store.dispatch(getSiteList());
  stop();
  // Permitted functions that come as null are stored as an empty list.
  expect(seen[0]).toEqual({ permittedSites: ['north'], permittedFunctions: [] });
});

// Ten entries arrive and one is null, so nine are stored. More sites are still expected: whether a
// page was full has to be judged by the ten that came, not by the nine that could be read.
it('reads on after a full page of sites of which one cannot be read', async () => {
  answer({ 'employee-site-list': { list: [null, ...Array.from({ length: 9 }, (_, index) => ({ siteId: `site-${index}` }))] } });
  await store.dispatch(getSiteList());
  expect(team()).toMatchObject({ isMoreSites: true, siteList: { length: 9 } });
});

// An empty record has to end in an error. A page of HTML in place of the face must leave empFace
// undefined, which means unknown, and not "", which means that none is registered.
it("takes neither an empty record for an employee nor a network's sign-in page for a missing face", async () => {
  answer({ 'employee/asha': {} });
  expect(await store.dispatch(getEmployeeDetails({ empId: 'asha' }))).toHaveProperty('error');
  answer({ 'employee/asha': { uuid: 'asha', tags: null }, 'asha/face-registration': '<html></html>' });
  await store.dispatch(getEmployeeDetails({ empId: 'asha' }));
  expect(team().empProfileDetails).toMatchObject({ empId: 'asha', empFace: undefined });
});

// The matches are a bare object, null, an empty list and a proper chain of tags. Only the chain
// counts, and of it the last tag: region and north give north.
it('finds tags also beside an odd match', async () => {
  const [region, north] = [{ uuid: 'region' }, { uuid: 'north' }];
  answer({ 'tags/search': [{ uuid: 'alone' }, null, [], [region, north]] });
  await store.dispatch(getTagSearch({ type: 'site', searchedText: 'north' }));
  expect(team().searchFilterData.site).toMatchObject([north]);
});

describe('a save', () => {
  // The change is passed as a function, so it can be worked out from the record that the save
  // reads.
  const save = () =>
    store.dispatch(updateEmployeeDetails({ empId: 'asha', name: 'asha rao', updatedPayload: () => ({ tags: ['south'] }) }));
  // The body of the first PUT, or undefined when none was sent.
  const sent = () => send.mock.calls.find(([{ method }]) => method === 'PUT')?.[0].data;
  const records = { 'employee/asha': { uuid: 'asha', tags: [] } };

  // The record gains a resignation after it was shown. The body must carry PENDING from the fresh
  // reading together with the new tags; sending the old copy would undo the resignation.
  it("sends the employee's record as it is now, whatever was shown before", async () => {
    answer({ 'employee/asha': { uuid: 'asha', tags: [], resignationStatus: '' } });
    await store.dispatch(getEmployeeDetails({ empId: 'asha' }));
    answer({ 'employee/asha': { uuid: 'asha', tags: [], resignationStatus: 'PENDING' } });
    await save();
    expect(sent()).toEqual({ uuid: 'asha', tags: ['south'], resignationStatus: 'PENDING' });
  });

  it.each([
    ['saved', { 'PUT ': {} }],
    ['sent without an answer', {}],
  ])('leaves sites and roles unknown that were %s and can not be read again', async (_, answers) => {
    answer(records);
    await store.dispatch(getEmployeeDetails({ empId: 'asha' }));
    answer(answers);
    await save();
    expect(team().empProfileDetails).toMatchObject({ empId: 'asha', areTagsUnknown: true });
  });

  // Both cases must stop before the PUT, as there is no record to put the change into.
  it.each([
    ['can not be read', {}, 'internet'],
    ['comes empty', { 'employee/asha': {} }, ''],
  ])('sends nothing when the record %s, and says whose save has failed', async (_, answers, reason) => {
    answer(answers);
    await save();
    expect(sent()).toBeUndefined();
    // The alert is headed by the name given with the save, not by the id, so it makes sense even
    // after the user has moved on to another employee.
    expect(mockNotice).toHaveBeenCalledWith('asha rao', expect.stringContaining(reason));
    // The loading flag has to fall after a failure too, or the form would seem to be saving for
    // ever.
    expect(team().loading.updateEmpDetails).toBe(false);
  });
});

// The state has to take over the date, type and reason from what was sent, since the second
// reading brings nothing.
it('knows of a termination also when the record can not be read again', async () => {
  answer({ 'employee/asha': { uuid: 'asha', tags: [] } });
  await store.dispatch(getEmployeeDetails({ empId: 'asha' }));
  answer({ terminate: {} });
  // Serves the first request alone, the reading before the termination. Later readings of the
  // record find no answer and fail.
  send.mockResolvedValueOnce({ data: { uuid: 'asha' } });
  await store.dispatch(getEmployeeTerminated({ empId: 'asha', payload: termination }));
  const { terminationDate, terminationType, terminationReason } = termination;
  expect(team().empProfileDetails).toMatchObject({ empId: 'asha', terminationDate, terminationType, terminationReason });
});

// The record is read again before terminating. A pending resignation or a termination with another
// reason must stop it, or the colleague's entry would be overwritten.
it.each([
  ['has resigned', { resignationStatus: 'PENDING' }],
  ['was terminated by a colleague', { ...termination, terminationReason: 'Moved away' }],
])('terminates nobody who %s while the form was filled in', async (_, meanwhile) => {
  answer({ 'employee/asha': { uuid: 'asha', tags: [], ...meanwhile }, terminate: {} });
  const outcome = await store.dispatch(getEmployeeTerminated({ empId: 'asha', payload: termination }));
  // If the termination went through, the left side is false and the comparison fails, so this also
  // proves that there was an error.
  expect('error' in outcome && failureMessage(outcome.error)).toBe(changedSince);
  expect(asked().join()).not.toContain('terminate');
});

// A last day without a type or a reason doesn't count as a termination and must not block one.
it('terminates somebody of whom only a last day is recorded', async () => {
  answer({ 'employee/asha': { uuid: 'asha', tags: [], terminationDate: '2026-03-01' }, terminate: {} });
  expect(await store.dispatch(getEmployeeTerminated({ empId: 'asha', payload: termination }))).toHaveProperty('answer');
});

// The face starts as "", known to be missing. After the upload that is no longer true, but the new
// path can't be read, so the field has to become undefined.
it('no longer calls a face missing that was registered, also when the record can not be read again', async () => {
  answer({ 'employee/asha': { uuid: 'asha', tags: [] }, 'asha/face-registration': {} });
  await store.dispatch(getEmployeeDetails({ empId: 'asha' }));
  expect(team().empProfileDetails?.empFace).toBe('');
  // Matches by method, so the upload succeeds while the readings that follow fail.
  answer({ POST: {} });
  expect(await store.dispatch(registerEmployeeFace({ empId: 'asha', formData: new FormData() }))).toHaveProperty('answer');
  expect(team().empProfileDetails?.empFace).toBeUndefined();
});

// After an upload without an answer, the face from before is compared with the one found now. None
// before and "faces/asha.jpg" now means that the upload arrived; the same path both times proves
// nothing and stays an error.
it.each([
  ['there was none before', {}, 'answer'],
  ['that was there before', { faceUrl: 'faces/asha.jpg' }, 'error'],
])('looks up a face whose upload got no answer: one %s', async (_, before, outcome) => {
  answer({ 'asha/face-registration': { faceUrl: 'faces/asha.jpg' } });
  // The order has to match the thunk's: first the look at the old face, then the upload that
  // fails. The look afterwards gets the standing answer.
  send.mockResolvedValueOnce({ data: before }).mockRejectedValueOnce(network);
  expect(await store.dispatch(registerEmployeeFace({ empId: 'asha', formData: new FormData() }))).toHaveProperty(outcome);
});

// An empty id must stop both thunks before a request is made, and whoever waits for the
// termination is still told that it failed.
it('sends nothing about an employee whom nobody has named', async () => {
  answer({});
  const onCompletion = jest.fn();
  await store.dispatch(getEmployeeTerminated({ empId: '', payload: termination, onCompletion }));
  await store.dispatch(registerEmployeeFace({ empId: '', formData: new FormData() }));
  expect(onCompletion).toHaveBeenCalledWith(false);
  expect(send).not.toHaveBeenCalled();
});
