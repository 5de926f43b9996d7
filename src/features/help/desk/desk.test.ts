/*
 * Runs ticket creation, the device's own ticket list, the search and the rating against a scripted
 * fetch and the key-value store. A test queues the answers that the network will give, calls the
 * real functions, and then checks their results, the stored lists and the order of the requests.
 * Storage and fetch are reset before each test, but the module that creates tickets keeps its maps
 * of unanswered and answered tickets in memory for the whole run. Ids and texts used in one test
 * can therefore matter in a later one.
 */
import { waitFor } from '@testing-library/react-native';
import { keyValueStore } from '@/platform/storage';
import { session } from '@/session';
import { CUSTOM_FIELDS_OBJ } from './account';
import { createTicket } from './createTicket';
import { issueTypeOf } from './issueTypes';
import { getZendeskData } from './newTicket';
import { handleTicketList } from './ownTickets';
import { rateTicketViaReqesterSwitch } from './rating';
import { getTicketsList } from './requests';
import { restoreRequesters } from './restoreRequesters';

const asha = { name: 'Asha Rao', email: 'a@x.test', company: 'Demo', phoneNumber: '9000000001', employeeCode: 'emp-asha', orgId: 'org' };
const issue = issueTypeOf('Attendance', 'Marking Attendance')!;
const question = { module: 'Attendance', issue, description: 'NA', siteName: 'North Gate' };

/**
 * Only what the list needs: the employee code in the custom field decides whose ticket it is, and
 * the "call_request" tag marks a request for a call.
 */
const ticket = (id: number, status = 'open', code = 'emp-asha', tags: string[] = []) => ({
  id,
  status,
  tags,
  custom_fields: [{ id: CUSTOM_FIELDS_OBJ.EMPLOYEE_CODE.id, value: code }],
});

const calls = jest.fn();
/** Each answer is a body, a status, or nothing for no answer. */
const answers = (...queue: (object | number | undefined)[]) =>
  calls.mockImplementation(async () => {
    // Answers are used up in the order of the requests, so a queue also fixes which request gets
    // which answer.
    const next = queue.shift();
    // An exhausted queue looks the same as a queued undefined: a request that the test didn't
    // foresee fails like a lost connection.
    if (next === undefined) throw new TypeError('Network request failed');
    return typeof next === 'object'
      ? { ok: true, status: 200, json: async () => next }
      : { ok: false, status: next, json: async () => ({ error: next }) };
  });
/**
 * Requests add up over several calls of answers(), because a new queue replaces the replies but
 * not the record of calls.
 */
const sent = () => calls.mock.calls.map(([url, { method, body, headers }]) => ({ url, method, body: body && JSON.parse(body), headers }));

const isHere = () => true;
const store = (tickets: unknown) => keyValueStore.setItem('zendesk_tickets', JSON.stringify(tickets));
const stored = async () => JSON.parse((await keyValueStore.getItem('zendesk_tickets')) ?? '[]').map(({ id }: { id: number }) => id);
/**
 * Gives the ids of the open tickets first and of the closed ones second. The last argument says
 * whether the session that asked is still there.
 */
const split = async (results: unknown, isSessionHere = isHere) => {
  const { open, closed } = await handleTicketList(results, 'emp-asha', isSessionHere);
  return [open.map(({ id }) => id), closed.map(({ id }) => id)];
};

beforeEach(async () => {
  globalThis.fetch = calls;
  // Drops recorded calls as well as queued replies, so that a leftover answer can't reach the next
  // test.
  calls.mockReset();
  jest.spyOn(console, 'warn').mockImplementation();
  await keyValueStore.forget('session', 'person');
});

test('a ticket says what it is about, a request for a call only who asks', () => {
  const { ticket: query } = getZendeskData(asha, question);
  expect(query).toMatchObject({
    tags: ['attendance__marking_attendance', 'emp_app_H&S', 'TEST'],
    subject: '[TEST:TEST]Attendance:Marking Attendance Query: Demo',
    group_id: '2002',
    ticket_form_id: 3002,
  });
  // The order matters here because the next check takes the last field to be the issue type. A
  // request for a call has no issue and so one field fewer.
  expect(query.custom_fields.map(({ id }) => id)).toEqual([1001, 1002, 1005, 1006, 1007, 1004, 1003]);
  expect(query.custom_fields.at(-1)!.value).toBe('attendance__marking_attendance');

  const { ticket: call } = getZendeskData(asha);
  expect(call).toMatchObject({ tags: ['emp_app_H&S', 'call_request', 'TEST'], subject: '[TEST:TEST]Callback requested by user' });
  expect(call.comment.body).toBe('Callback requested by user');
  expect(call.custom_fields).toHaveLength(6);
});

test("the device keeps its person's new tickets until the search finds them", async () => {
  await store([ticket(3), ticket(5), ticket(6, 'open', 'emp-ravi')]);
  const found = [ticket(5), ticket(7, 'solved'), ticket(8, 'pending'), ticket(9, 'open', 'emp-ravi'), ticket(10, 'open', 'emp-asha', ['call_request'])];
  // Ticket 3 comes from the device alone, 5 from both but is shown once, and 8 is pending, which
  // counts as open. Tickets 6 and 9 belong to someone else, and 10 is a request for a call.
  expect(await split(found)).toEqual([[3, 5, 8], [7]]);
  // Ticket 5 was found by the search, so the device needn't keep it any longer; 6 goes too, as
  // another person's.
  expect(await stored()).toEqual([3]);

  answers({ ticket: ticket(11) }, { ticket: ticket(12, 'open', 'emp-asha', ['call_request']) });
  await createTicket(getZendeskData(asha, question));
  await createTicket(getZendeskData(asha));
  // Ticket 12 was created as well, but a request for a call isn't kept. The newest ticket comes
  // first.
  expect(await split([ticket(1)])).toEqual([[11, 3, 1], []]);
  // A search without results is a failure, not an empty list, and it must leave the stored tickets
  // alone.
  await expect(split(undefined)).rejects.toThrow();
  expect(await stored()).toEqual([3, 11]);
});

test('odd tickets are left out, found or stored', async () => {
  const odd = [null, { id: 2 }, { ...ticket(3), status: 5 }, { ...ticket(4), custom_fields: 'none' }, { ...ticket(5), tags: 6 }, { ...ticket(8), subject: {} }];
  await store([...odd, ticket(6)]);
  // Null in place of tags, or as a single field, is tolerated, so 7 stays, while a wrong type in a
  // known property drops the ticket.
  expect(await split([...odd, { ...ticket(7), tags: null, custom_fields: [null] }])).toEqual([[6, 7], []]);
});

test('an unreadable list counts as empty, and answers after the end of a session are dropped', async () => {
  await keyValueStore.setItem('zendesk_tickets', '{');
  expect(await split([ticket(1)])).toEqual([[1], []]);

  await store([ticket(3, 'open', 'emp-ravi')]);
  // With a live session the other person's ticket would be removed, as in the test above; after
  // its end nothing may be written.
  expect(await split([], () => false)).toEqual([[], []]);
  // Makes the session end while the ticket is being sent, so ticket 11 must not get into the next
  // person's list.
  jest.spyOn(session, 'watch').mockReturnValueOnce(() => false);
  answers({ ticket: ticket(11) });
  await createTicket(getZendeskData(asha, question));
  await split([], () => false);
  expect(await stored()).toEqual([3]);
});

test('a query whose answer was lost is looked for before it is sent again, and not taken for another', async () => {
  const query = getZendeskData(asha, question);
  const arrived = (id: number, created_at = new Date().toISOString()) => ({ ...query.ticket, id, created_at });
  const create = async () => (await createTicket(query)).data?.ticket?.id;
  answers({ ticket: arrived(20) }, undefined, { results: [arrived(19, '2020-01-01T00:00:00Z'), arrived(20), arrived(21)] });
  // The third call finds three tickets of the same content. Ticket 19 is far too old and 20 was
  // answered before the lost query was sent, so only 21 can be the lost one.
  expect([await create(), await create(), await create()]).toEqual([20, undefined, 21]);
  // Both tickets found are already accounted for, so the search counts as fruitless and the query
  // is sent again as 22.
  answers(undefined, { results: [arrived(20), arrived(21)] }, { ticket: arrived(22) });
  expect([await create(), await create()]).toEqual([undefined, 22]);

  answers(undefined, { ticket: arrived(23) });
  await create();
  // Moves the clock an hour ahead for one reading. That is beyond the 15 minutes for a retry, so
  // the query counts as new and is posted without a search.
  jest.spyOn(Date, 'now').mockReturnValueOnce(Date.now() + 3_600_000);
  expect(await create()).toBe(23);
  expect(sent().map(({ method }) => method)).toEqual(['POST', 'POST', 'GET', 'POST', 'GET', 'POST', 'POST', 'POST']);
});

test('a query with another text or site is a new one, whatever became of the first', async () => {
  const sent = (change: Partial<typeof question>) => createTicket(getZendeskData(asha, { ...question, ...change }));
  const { custom_fields: fields, comment, ...first } = getZendeskData(asha, question).ticket;
  // Looks as the help desk might return it: the fields in another order, and the text as a
  // description instead of a comment. It must still be recognised.
  const arrived = { ...first, id: 40, created_at: new Date().toISOString(), custom_fields: [...fields].reverse(), description: comment.body };
  answers(undefined);
  await sent({});
  for (const change of [{ description: 'The camera stays dark' }, { siteName: 'North Annexe' }]) {
    answers(undefined, { results: [arrived] }, { ticket: { ...arrived, id: 41 } });
    await sent(change);
    // The ticket found differs from the one sent in its text or its site, so it isn't taken for
    // it, and the query is posted as 41.
    expect((await sent(change)).data?.ticket?.id).toBe(41);
  }
  answers({ results: [arrived] });
  // The very first query still waits for its answer, and now the same found ticket does match it.
  expect((await sent({})).data?.ticket?.id).toBe(40);
});

test('where the search tells no texts, a query has arrived once as many are found as were sent without an answer', async () => {
  const send = async (description: string) =>
    (await createTicket(getZendeskData(asha, { ...question, siteName: 'South Depot', description }))).data?.ticket?.id;
  // Without comment and description a found ticket fits any text, so only the number of tickets
  // can decide.
  const { comment, ...textless } = getZendeskData(asha, { ...question, siteName: 'South Depot' }).ticket;
  const found = (...ids: number[]) => ({ results: ids.map((id) => ({ ...textless, id, created_at: new Date().toISOString() })) });
  answers(undefined, found(50));
  expect([await send('NA'), await send('NA')]).toEqual([undefined, 50]);
  // "NA" and "Too dark" are both unanswered when the search finds one ticket. One is fewer than
  // two, so it isn't clear whose it is, and "Too dark" is posted again as 52.
  answers(undefined, undefined, found(51), { ticket: { ...textless, id: 52 } });
  expect([await send('NA'), await send('Too dark'), await send('Too dark')]).toEqual([undefined, undefined, 52]);
});

test('a query sent again before its answer came is filed and kept once', async () => {
  const query = getZendeskData(asha, question);
  const arrived = { ...query.ticket, id: 30, created_at: new Date().toISOString() };
  let answerFirst: (answer: object) => void = () => undefined;
  // Holds the first answer back until answerFirst is called, so the second call starts while the
  // first is still under way.
  calls.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)));
  const first = createTicket(query);
  answers({ results: [arrived] });
  expect((await createTicket(query)).data?.ticket?.id).toBe(30);
  answerFirst({ ok: true, json: async () => ({ ticket: arrived }) });
  await first;
  const [open] = await split([]);
  // Both calls end with ticket 30 and both try to keep it; the list must show it once.
  expect(open!.filter((id) => id === 30)).toEqual([30]);
  expect(sent().map(({ method }) => method)).toEqual(['POST', 'GET']);
});

test('only a plain code is searched for', async () => {
  answers({ results: [] });
  // Spaces, colons and ampersands could alter the search itself, so such codes give null and no
  // request goes out.
  for (const code of [undefined, '', 'a b', 'a status:x', 'a&b']) expect(await getTicketsList(code)).toBeNull();
  await getTicketsList('emp-asha');
  expect(sent().map(({ url }) => decodeURIComponent(url.split('query=')[1]))).toEqual([
    'custom_field_1006:emp-asha status:closed status:solved status:open ',
  ]);
});

describe('a rating', () => {
  const rate = (...queue: Parameters<typeof answers>) => {
    answers(...queue);
    const onCompletion = jest.fn();
    const rating = { satisfaction_rating: { score: 'good' as const, comment: '' } };
    // The requesters list shows the order of the calls: a change of requester appears by name, the
    // rating by its score.
    return rateTicketViaReqesterSwitch(7, rating, { name: 'Asha', email: 'a@x.test' }, onCompletion).then((result) => ({
      isRated: result.isRated,
      hasTicket: Boolean(result.data),
      completions: onCompletion.mock.calls.length,
      requesters: sent().map(({ body }) => body.ticket?.requester.name ?? body.satisfaction_rating.score),
    }));
  };
  const ok = { ticket: ticket(7) };
  const scored = (score: string) => ({ ticket: { ...ticket(7), satisfaction_rating: { score } } });

  it.each([
    ['accepted', [ok, {}, ok], true, true, ['QeltuSupport', 'good', 'Asha']],
    ['refused', [ok, 422, ok], false, false, ['QeltuSupport', 'good', 'Asha']],
    ['without an answer', [ok, undefined, ok], false, false, ['QeltuSupport', 'good', 'Asha']],
    ['without an answer, but stored', [ok, undefined, scored('good')], true, true, ['QeltuSupport', 'good', 'Asha']],
    ['refused after another one', [ok, 422, scored('bad')], false, false, ['QeltuSupport', 'good', 'Asha']],
    ['whose first call got no answer', [undefined, ok], false, false, ['QeltuSupport', 'Asha']],
    ['whose last call fails once', [ok, {}, 500, ok], true, true, ['QeltuSupport', 'good', 'Asha', 'Asha']],
  ] as const)('%s puts the requester back', async (_, queue, isRated, hasTicket, requesters) => {
    // The completion callback runs once for a stored rating and not at all otherwise. Even if the
    // first call gets no answer the requester is put back, since that change may have arrived.
    expect(await rate(...queue)).toEqual({ isRated, hasTicket, completions: Number(isRated), requesters });
  });

  it('that was cut short gives the ticket back later, but not in the middle of another try', async () => {
    const requester = { name: 'Asha', email: 'a@x.test' };
    const noted = async () => JSON.parse((await keyValueStore.getItem('zendesk_requesters')) ?? '[]').map(({ id }: { id: number }) => id);
    await keyValueStore.setItem('zendesk_requesters', JSON.stringify([{ id: 8, requester }]));
    // This answer never comes, so the rating of ticket 9 stays under way for the rest of the test.
    calls.mockReturnValue(new Promise(() => undefined));
    void rateTicketViaReqesterSwitch(9, { satisfaction_rating: { score: 'good', comment: '' } }, requester, jest.fn());
    await waitFor(async () => expect(await noted()).toEqual([8, 9]), { timeout: 60_000 });

    answers(503);
    await restoreRequesters();
    // The desk refused with 503, so the note about ticket 8 must survive for a later try.
    expect(await noted()).toEqual([8, 9]);
    calls.mockClear();
    answers(ok);
    await restoreRequesters();
    // Only ticket 8 is given back. Doing so for 9 would change its requester while its rating is
    // still being sent.
    expect(sent()).toMatchObject([{ url: expect.stringMatching(/tickets\/8$/), body: { ticket: { requester } } }]);
    expect(await noted()).toEqual([9]);
  });

  it('has a key of its own', async () => {
    await rate(ok, {}, ok);
    // The rating in the middle goes out under another key than the two changes of requester around
    // it.
    expect(sent().map(({ headers }) => headers.Authorization)).toEqual([
      'Basic sandbox-desk-key',
      'Basic sandbox-desk-user',
      'Basic sandbox-desk-key',
    ]);
  });
});
