/*
 * Checks the counts and the lists of separations through the real store and thunks, with only the
 * HTTP request replaced. Each test sets answers by pieces of addresses, dispatches a thunk, and
 * then reads the team state or the recorded addresses.
 */
import { http } from '@/session';
import { store } from '@/store';
import { personLoaded } from '@/store/testing/personLoaded';
import { getSeparationRequestCount, getSeparationRequestList } from '..';

const send = jest.spyOn(http, 'request');
const team = () => store.getState().team;
const namesOf = (list: { uuid: string }[]) => list.map(({ uuid }) => uuid);
/**
 * Drops scheme and host, so that the expectations don't depend on the configured server.
 */
const asked = () => send.mock.calls.map(([{ url = '' }]) => url.replace(/^https?:\/\/[^/]+/, ''));

/** Answers by a piece of the address; what isn't named fails. */
const answer = (answers: Record<string, unknown>) =>
  send.mockImplementation(async ({ url = '' }) => {
    // The first matching piece wins, in the order written. An address may hold several pieces, so
    // the narrower one has to come first.
    const found = Object.keys(answers).find((piece) => url.includes(piece));
    if (!found) throw new Error('Network Error');
    return { data: answers[found] };
  });

// The store is shared by the tests, so each one logs out and loads the person anew. The reset also
// drops recorded calls and earlier answers.
beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  store.dispatch({ type: 'LOGOUT' });
  store.dispatch(personLoaded({ orgId: 'org', user: { empId: 'emp-ravi', userId: 'user-ravi' } }));
  send.mockReset();
});

it('counts resignations and terminations, and keeps a count that fails', async () => {
  // An answer without a count is read as 0, which gives TERMINATED: 0 below.
  answer({ 'status=PENDING': { count: 1 }, 'status=APPROVED': { count: 2 }, '/employees?': {} });
  await store.dispatch(getSeparationRequestCount());
  expect(team().totalSeperationRequestCount).toEqual({ PENDING: 1, APPROVED: 2, TERMINATED: 0 });
  // APPROVED is left out and therefore fails: its 2 stays from the first round, while 3 and 4
  // replace the other counts.
  answer({ 'status=PENDING': { count: 3 }, '/employees?': { count: 4 } });
  await store.dispatch(getSeparationRequestCount());
  expect(team().totalSeperationRequestCount).toEqual({ PENDING: 3, APPROVED: 2, TERMINATED: 4 });
  expect(team().error.teamSeparationRequestCount).toBe('Network Error');
});

it('files resignations and terminations, those whose clearance is due first', async () => {
  const form = { separationRemarks: 'done' };
  // The null entry has to be dropped, and "refused" belongs in none of the lists. "isCount=true"
  // stands before "/employees?" because the address of the count holds both.
  answer({
    '/resignations/': [
      { uuid: 'done', resignationStatus: 'APPROVED', defaultRole: 'guard', resignationMetaData: { clearanceFormData: form } },
      { uuid: 'asked', resignationStatus: 'PENDING', defaultRole: 'gone' },
      { uuid: 'due', resignationStatus: 'APPROVED', defaultRole: 'guard', resignationMetaData: { clearanceFormData: {} } },
      { uuid: 'stays', resignationStatus: 'WITHDRAWN' },
      { uuid: 'refused', resignationStatus: 'REJECTED' },
      null,
    ],
    'isCount=true': { count: 1 },
    '/employees?': [{ uuid: 'left', defaultRole: 'Cleaner' }],
    '/tag?': [{ uuid: 'guard', name: 'Guard' }],
  });
  await store.dispatch(getSeparationRequestList());
  expect(namesOf(team().separationRequestPending)).toEqual(['asked']);
  // "due" and "left" have no filled form and keep their order; "done" has one and goes last,
  // though it was answered first.
  expect(namesOf(team().separationRequestApproved)).toEqual(['due', 'left', 'done']);
  expect(namesOf(team().separationRequestWithdrawn)).toEqual(['stays']);
  expect(team().separationRequestApproved).toMatchObject([
    { defaultRoleName: 'Guard' },
    { defaultRoleName: 'Cleaner', resignationStatus: 'TERMINATED' },
    {},
  ]);
  // The count of 1 has become the page size.
  expect(asked()).toContainEqual(expect.stringContaining('pageNumber=1&pageSize=1&allDetails=true&isFendraApp=true'));
  // "guard" is asked for twice since two rows carry it; rows without a role add no id.
  expect(asked()).toContainEqual(expect.stringMatching(/\/tag\?tagId=guard&tagId=gone&tagId=guard$/));
});
