/*
 * Checks how addresses and ids are formed, and what `request` leaves in the real store. The
 * transport is mocked, and answers can be held back and released in a chosen order, so that the
 * tests decide which of several open questions is answered last. The outcomes are read from the
 * store's state and from what the dispatched promise gives. The store is shared by all tests, so
 * each begins with a logout.
 */
import { AxiosError } from 'axios';
import { http, signOut } from '@/session';
import { holdAnswer } from '@/session/testing/holdAnswer';
import { store } from '@/store';
import { addressOf, formUrl, generateUUID, PathText, request } from '.';

/**
 * Without an argument the list of clients is empty, and the fallback applies. An empty text still
 * makes an entry, and then the fallback 7 isn't used: the address stays without a client.
 */
const deployTo = (client?: number | string) =>
  store.dispatch({ type: 'USER_DATA', key: 'user', payload: { deployedTo: client === undefined ? [] : [{ client }] } });
/**
 * This is the mocked `http.request`, not the function `send` that calls it.
 */
const send = jest.spyOn(http, 'request');

beforeEach(() => {
  store.dispatch({ type: 'LOGOUT' });
  // Also drops answers that were queued for one call and not used, which would otherwise reach the
  // next test.
  send.mockReset();
  jest.spyOn(console, 'warn').mockImplementation();
});

describe('an address', () => {
  it.each([
    ['no client', undefined, null, 'https://x.test/a?b=1', 'https://x.test/a?b=1'],
    ['a client', 501, 7, 'https://x.test/a', 'https://x.test/a?clientId=501'],
    ['a client beside a query', 501, null, 'https://x.test/a?b=1', 'https://x.test/a?b=1&clientId=501'],
    ['a client that the store does not know yet', undefined, 7, 'https://x.test/a', 'https://x.test/a?clientId=7'],
    ['an empty client', '', 7, 'https://x.test/a', 'https://x.test/a'],
  ])('with %s', (_, client, fallback, url, formed) => {
    deployTo(client);
    expect(formUrl(url, fallback)).toBe(formed);
  });

  it('takes what was typed as one value, and leaves ordinary texts as they are', () => {
    const find = (orgId: string, text: string) => addressOf('https://x.test')`/org/${orgId}/tags?key=${text}`;
    expect(find('org-demo', 'north')).toBe('https://x.test/org/org-demo/tags?key=north');
    // The slash, the question mark and the equals sign are encoded, so that a typed "../emp?a="
    // stays one step of the path and can't open a query of its own.
    expect(find('../emp?a=', 'A&B #1')).toBe('https://x.test/org/..%2Femp%3Fa%3D/tags?key=A%26B%20%231');
    // A `PathText` keeps its slashes as steps of the path; only the blank within a step is
    // encoded.
    expect(addressOf('https://x.test')`/${new PathText('faces/a b.jpg')}`).toBe('https://x.test/faces/a%20b.jpg');
  });
});

it('makes ids of 32 letters and digits', () => {
  const ids = Array.from({ length: 200 }, generateUUID);
  expect(new Set(ids).size).toBe(200);
  // The capitals W and Y are left out of the pattern, so an id that holds one of them fails here.
  for (const id of ids) expect(id).toMatch(/^[0-9a-zA-VXZ]{32}$/);
});

describe('a request', () => {
  const ask = (tenure?: 'week' | 'month') =>
    store.dispatch(
      request({
        key: 'logs',
        kinds: { load: 'LOGS_LOAD', data: 'LOGS', error: 'LOGS_ERROR' },
        url: 'https://x.test/logs',
        tenure,
      }),
    );
  const logs = () => store.getState().logs;

  it('drops an answer that a newer question has overtaken, but none of another period', async () => {
    // The releases stand in the order of the calls below: two for the week, then one for the
    // month.
    const [first, second, month] = ['old', 'new', 'month'].map(holdAnswer);
    const asked = [ask('week'), ask('week'), ask('month')];
    second();
    month();
    await Promise.all(asked.slice(1));
    // The older answer comes last, when it could overwrite "new". Released earlier, it would be
    // replaced anyway and the test would prove nothing.
    first();
    await asked[0];
    expect(logs()).toMatchObject({ logs: { week: 'new', month: 'month' }, loading: { logs: false } });
  });

  it('adds a further page only to the list that it was asked for', async () => {
    const page = (key: string, isFurtherPage = false) =>
      store.dispatch(
        request({
          key,
          kinds: { load: 'PREFERED_LANGUAGE_LOAD', data: 'PREFERED_LANGUAGE_DATA', error: 'PREFERED_LANGUAGE_ERROR' },
          url: 'https://x.test/languages',
          record: 'languages',
          isFurtherPage,
          // A further page is put behind the list that the state holds, while any other answer
          // replaces that list. A late page could therefore end up behind a list it doesn't belong
          // to.
          toPayload: (label: string, { user }) => [...(isFurtherPage ? user.preferedLanguageList : []), { value: '', label }],
        }),
      );
    const list = () => store.getState().user.preferedLanguageList.map(({ label }) => label);
    const flags = () => store.getState().user.loading;

    const [first, old, refresh, meanwhile, second] = ['first', 'old second', 'refreshed', 'meanwhile', 'second'].map(holdAnswer);
    const asked = [page('first'), page('more', true), page('refresh'), page('more', true)];
    // The refresh is answered first. "meanwhile" was asked for after the refresh but before its
    // answer, so it belongs to the old list just as "old second" does, and "first" is overtaken by
    // the newer whole question.
    refresh();
    await asked[2];
    [first, old, meanwhile].forEach((release) => release());
    await Promise.all(asked);
    expect(list()).toEqual(['refreshed']);
    // Dropped answers must still end their loading, or a screen would wait on. Two calls share the
    // key "more", and its flag has to be down after both.
    expect(flags()).toEqual({ first: false, more: false, refresh: false });

    // This page is asked for once the refreshed list is in the store, so its answer counts and is
    // added.
    const more = page('more', true);
    second();
    await more;
    expect(list()).toEqual(['refreshed', 'second']);
  });

  // The response is the fifth argument of `AxiosError`. "Request failed" is the transport's own
  // message, which is expected wherever the body has no words fit to show.
  const refused = (status: number, data: unknown) =>
    new AxiosError('Request failed', 'ERR', undefined, null, { status, data } as AxiosError['response']);

  it.each([
    ['what the service says', refused(400, { errorMessage: 'Too late' }), 'Too late'],
    ['a plain text', refused(403, 'The month is closed'), 'The month is closed'],
    ['a wrapped message', refused(400, { errorMessage: { message: 'No face' } }), 'No face'],
    ['the transport, when a gateway answers', refused(502, '\n<html>Bad gateway</html>'), 'Request failed'],
    ['the transport, when the service says nothing', refused(500, null), 'Request failed'],
    ['a missing network', new AxiosError('Network Error', 'ERR_NETWORK'), 'Network Error'],
  ])('fails with the words of %s', async (_, failure, message) => {
    send.mockRejectedValueOnce(failure);
    // The promise resolves even though the call failed: the outcome carries the failure itself,
    // and the store only its message.
    expect(await ask('week')).toEqual({ error: failure });
    expect(logs()).toMatchObject({ loading: { logs: false }, error: { logs: message } });
  });

  it.each([
    ['an answer', () => Promise.resolve({ data: [] })],
    ['a refusal', () => Promise.reject(refused(403, 'The month is closed'))],
  ])('of an ended session: nobody hears of %s, and nothing seems under way', async (_, end) => {
    // `setImmediate` stays real because the wait after the release depends on it; faked, it would
    // never fire by itself.
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
    const empty = store.getState();
    let release = () => undefined as void;
    // The executor runs at once, so `release` is the real one from here on. The answer or refusal
    // comes about only after it is called.
    send.mockReturnValueOnce(new Promise<void>((resolve) => (release = resolve)).then(end));
    const hear = jest.fn();
    // `finally` would hear of success and failure alike, so silence means that the promise stays
    // pending.
    void ask('week').finally(hear);
    jest.spyOn(http, 'get').mockResolvedValueOnce({ status: 200 });
    await signOut();
    await jest.advanceTimersByTimeAsync(4000);
    release();
    // Lets the waiting promise callbacks run first. Without this pause the checks below could pass
    // merely because they came too early.
    await new Promise(setImmediate);
    jest.useRealTimers();
    expect(hear).not.toHaveBeenCalled();
    expect(store.getState()).toEqual(empty);
  });
});
