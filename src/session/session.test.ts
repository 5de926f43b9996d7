/*
 * Runs the real session code against a fake axios adapter and an in-memory store, and checks
 * renewals, late tokens after a sign-out, the bearer header and the time limits. A test fills the
 * store if it needs other items than the signed-in ones, then calls start, which loads the modules
 * afresh, so that several starts act as tabs sharing one store. What the adapter records and what
 * the session's listener hears are then compared with what is left in the store.
 */
import type { AxiosAdapter, InternalAxiosRequestConfig } from 'axios';
import { AxiosError, CanceledError } from 'axios';
import { lateAnswer } from '@/platform/inTime';
import type { Lifetime } from '@/platform/storage';
import type { Tokens } from './tokens';

/** The store that a browser's tabs share. */
const mockItems = new Map<string, string>();
// Jest lifts this call above the imports and lets its factory use outer variables only if their
// names begin with mock.
jest.mock('@/platform/storage', () => {
  const { itemOf } = jest.requireActual('@/platform/storage/items');
  const remove = async (keys: string[]) => keys.forEach((key) => mockItems.delete(key));
  return {
    keyValueStore: {
      getItem: async (key: string) => mockItems.get(key) ?? null,
      setItem: async (key: string, value: string) => void mockItems.set(key, value),
      removeItem: async (key: string) => remove([key]),
      multiRemove: remove,
      // The real itemOf decides which keys a lifetime covers, so the tests follow the app's own
      // item table.
      forget: async (...lifetimes: Lifetime[]) =>
        remove([...mockItems.keys()].filter((key) => lifetimes.includes(itemOf(key).until))),
      // No tab is told of another's writes, so the tests of shared tokens must pass without such a
      // notice.
      onChangedElsewhere: () => () => undefined,
    },
  };
});

/**
 * Holds the listener registered last, so that a test can announce the network's return itself.
 */
let mockReturn = () => undefined as void;
jest.mock('@/platform/connectivity', () => ({
  connectivity: {
    refresh: async () => ({ isConnected: true, isInternetReachable: true }),
    onReturn: (listener: () => void) => {
      mockReturn = listener;
      return () => undefined;
    },
  },
}));

/**
 * 'no answer' fails at once, while 'silence' lasts until the time limit or an abort.
 */
type Reply = { status: number; data?: unknown } | 'no answer' | 'silence';
type Answer = (request: InternalAxiosRequestConfig) => Reply | Promise<Reply>;

const asha = { userId: 'asha' };
const first: Tokens = { access_token: 'access-1', refresh_token: 'refresh-1' };
const renewed: Tokens = { access_token: 'access-2', refresh_token: 'refresh-2' };
const signedIn = { session_id: 'first', person: 'asha', userInfoData: JSON.stringify(asha), ...first };

const store = (items: object) => {
  mockItems.clear();
  Object.entries(items).forEach(([key, value]) => mockItems.set(key, value));
};
const stored = () => Object.fromEntries(mockItems);

/** Starts the app's own session, as in a tab of its own, with services that answer as the test says. */
async function start(answer: Answer) {
  let tab!: typeof import('.') & { service: string; store: typeof import('@/store').store };
  // A module registry of its own gives each start separate tokens, epoch and renewal state.
  // mockItems lies outside it and stays common to all.
  jest.isolateModules(() => {
    const { config } = jest.requireActual('@/platform/config');
    tab = { ...jest.requireActual('.'), service: config.BASE_TAVREL_URL, store: jest.requireActual('@/store').store };
  });
  const { http, authConfig, session } = tab;
  const sent: { url: string; bearer: unknown }[] = [];
  const adapter: AxiosAdapter = async (request) => {
    // Answered here and kept out of sent, so that the identity question doesn't disturb the counts
    // and orders below.
    if (request.url === `${authConfig.userinfo_endpoint}/info`) return { status: 200, data: { user: asha }, statusText: '', headers: {}, config: request };
    sent.push({ url: request.url ?? '', bearer: request.headers.get('Authorization') });
    const reply = await answer(request);
    if (reply === 'silence')
      return new Promise((_, reject) => {
        // Enforcing the timeout is an adapter's job in axios, so the fake one does it with the
        // limit that the request interceptor has set.
        setTimeout(() => reject(new AxiosError(lateAnswer, 'ECONNABORTED', request)), request.timeout);
        request.signal?.addEventListener?.('abort', () => reject(new CanceledError('aborted', request)));
      });
    if (reply === 'no answer') throw new AxiosError('Network Error', 'ERR_NETWORK', request);
    const response = { ...reply, data: reply.data, statusText: '', headers: {}, config: request };
    // Rejecting by status is the adapter's job too. Without this a 401 would pass as an answer and
    // no renewal would begin.
    if (reply.status >= 300) throw new AxiosError('refused', 'ERR', request, null, response);
    return response;
  };
  http.defaults.adapter = adapter;
  const events: string[] = [];
  session.listen({
    onRenewed: () => events.push('renewed'),
    onFailure: (failure) => events.push(failure),
    onEnded: () => events.push('ended'),
  });
  await tab.startSession(null);
  // Counts posts to the token endpoint, so one renewal with several attempts counts several times.
  return { ...tab, sent, events, renewals: () => sent.filter(({ url }) => url === authConfig.token_endpoint) };
}

const endsIn = (url: string | undefined, end: string) => url?.endsWith(end) ?? false;
/**
 * The token endpoint gives the renewal reply. Elsewhere the one accepted token gets 200 with the
 * address as data, so that answers can be matched to calls, and any other gets 401.
 */
const acceptsOnly =
  (token: string, renewal: Reply = { status: 200, data: renewed }): Answer =>
  (request) => {
    if (endsIn(request.url, '/token')) return renewal;
    return request.headers.get('Authorization') === `Bearer ${token}` ? { status: 200, data: request.url } : { status: 401 };
  };

beforeEach(() => {
  // The three exceptions keep promises and the setImmediate wait below running, while setTimeout
  // and performance.now follow the clock that the tests advance.
  jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] });
  jest.spyOn(console, 'warn').mockImplementation();
  store(signedIn);
});
afterEach(() => jest.useRealTimers());

describe('a renewal', () => {
  it('happens once for eight refused calls and answers them all, the one that asked last', async () => {
    const { http, service, sent, renewals, events } = await start(acceptsOnly('access-2'));
    const paths = Array.from({ length: 8 }, (_, index) => `${service}/${index}`);
    const answers = await Promise.all(paths.map((path) => http.get(path)));
    expect(answers.map(({ data }) => data)).toEqual(paths);
    expect(renewals()).toHaveLength(1);
    // Eight refused calls, one renewal and eight repeats make 17 entries, of which the last eight
    // count. Path 0 started the renewal, and its resolver joins the waiting list behind the other
    // seven.
    expect(sent.slice(-8).map(({ url }) => url)).toEqual([...paths.slice(1), paths[0]]);
    expect(stored()).toEqual({ ...signedIn, ...renewed });
    expect(events).toEqual(['renewed']);
  });

  it('gives its token in the form of the refused one', async () => {
    const { http, service, sent } = await start(acceptsOnly('none'));
    // The bare token is replaced as the header's last run of non-spaces, so no 'Bearer ' appears.
    // This service refuses the new token as well, hence the catch.
    await http.get(`${service}/face`, { headers: { Authorization: 'access-1' } }).catch(() => undefined);
    expect(sent.at(-1)?.bearer).toBe('access-2');
  });

  it('is tried once for a call: a second refusal is the answer', async () => {
    const { http, service, sent, authConfig } = await start(acceptsOnly('another'));
    await expect(http.get(`${service}/a`)).rejects.toMatchObject({ response: { status: 401 } });
    // isSentAgain bars a second renewal, so the repeat's 401 goes to the caller.
    expect(sent.map(({ url }) => url)).toEqual([`${service}/a`, authConfig.token_endpoint, `${service}/a`]);
  });

  // A 401 ends the renewal after one post and the session with it; only person stays. Missing
  // answers use up all 20 attempts, yet the stored tokens remain. They fail without the clock
  // moving, so the attempts run out before the time does.
  it.each([
    ['is refused', { status: 401 }, ['ended'], 1, { person: 'asha' }],
    ['gets no answer', 'no answer', ['tokenError'], 20, signedIn],
  ] as const)('fails the waiting calls when it %s', async (_, reply, told, posts, left) => {
    const { http, service, events, renewals } = await start(acceptsOnly('none', reply));
    const outcomes = await Promise.allSettled([http.get(`${service}/a`), http.get(`${service}/b`)]);
    await jest.advanceTimersByTimeAsync(0);
    expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
    expect(events).toEqual(told);
    expect(renewals()).toHaveLength(posts);
    expect(stored()).toEqual(left);
  });

  it('is taken up from another tab, also when that is known late', async () => {
    const one = await start(acceptsOnly('access-2'));
    const two = await start(acceptsOnly('access-2'));
    // One after the other, so that the first tab's new tokens are stored before the second is
    // refused. The second then finds them and posts nothing.
    for (const { http, service } of [one, two]) expect((await http.get(`${service}/a`)).status).toBe(200);
    store(signedIn);
    const late = await start((request) => {
      if (!endsIn(request.url, '/token')) return acceptsOnly('access-2')(request);
      // The other tab's tokens turn up only while this renewal is being refused. The second look
      // after the 401 must find them, or the session would end.
      store({ ...signedIn, ...renewed });
      return { status: 401 };
    });
    expect((await late.http.get(`${late.service}/a`)).status).toBe(200);
    expect([one, two, late].map(({ renewals }) => renewals().length)).toEqual([1, 0, 1]);
    expect(late.events).toEqual(['renewed']);
  });

  it.each([{ status: 200, data: renewed }, { status: 401 }])(
    'leaves the session alone that another tab has begun meanwhile: $status',
    async (reply) => {
      // Neither reply may touch the new session: a 200 must not overwrite its tokens, and a 401
      // must not delete them. The old call fails both times.
      const next = { session_id: 'second', person: 'ravi', access_token: 'next', refresh_token: 'next' };
      const { http, service } = await start(({ url }) => {
        if (!endsIn(url, '/token')) return { status: 401 };
        store(next);
        return reply;
      });
      await expect(http.get(`${service}/a`)).rejects.toThrow();
      expect(stored()).toEqual(next);
    },
  );
});

describe('a session that has ended', () => {
  it('never gets back tokens that arrive late', async () => {
    let answerRenewal: (reply: Reply) => void = () => undefined;
    const { http, service, session, signOut, authConfig } = await start(({ url }) => {
      if (url === authConfig.logout_endpoint) return { status: 200 };
      return endsIn(url, '/token') ? new Promise((resolve) => (answerRenewal = resolve)) : { status: 401 };
    });
    const call = http.get(`${service}/a`).catch(() => 'failed');
    // Lets the call be refused and its renewal reach the adapter. Before that, answerRenewal is
    // still the empty function.
    await new Promise(setImmediate);
    await signOut();
    answerRenewal({ status: 200, data: renewed });
    expect(await call).toBe('failed');
    expect(session.tokens()).toBeNull();
    // A sign-out removes person too, which a refused renewal leaves.
    expect(stored()).toEqual({});
  });
});

describe('a call', () => {
  // The third address merely begins like the service's. What follows the base is a dot, not a
  // slash, question mark, hash or the end, so it gets no token.
  it.each([
    ['/a', 'Bearer access-1'],
    ['?a=1', 'Bearer access-1'],
    ['.evil.example/a', undefined],
  ])('shows the token to the firm’s own services alone: %s', async (path, bearer) => {
    const { http, service, sent } = await start(() => ({ status: 200 }));
    await http.get(service + path);
    expect(sent[0]?.bearer).toEqual(bearer);
  });

  it('keeps a header of its own', async () => {
    const { http, service, sent } = await start(() => ({ status: 200 }));
    await http.get(`${service}/picture`, { headers: { Authorization: 'access-1' } });
    expect(sent[0]?.bearer).toBe('access-1');
  });

  // Gives the outcome and the seconds until it came, not the 300 that the clock is advanced. The
  // rejection is handled before the clock moves, so it can't surface as unhandled.
  const settled = async (call: Promise<unknown>) => {
    const started = performance.now();
    const end = call.then(
      () => 'answered',
      (error: Error) => error.message,
    );
    const after = end.then(() => Math.round((performance.now() - started) / 1000));
    await jest.advanceTimersByTimeAsync(300_000);
    return [await end, await after];
  };

  // The kind of data goes before the method: a form gets 120 seconds although it is a POST, which
  // otherwise gets 45. A timeout of the request's own, here 3000 ms, replaces these limits.
  it.each([
    ['a question', { method: 'GET' }, 30],
    ['a change', { method: 'POST', data: {} }, 45],
    ['a form', { method: 'POST', data: new FormData() }, 120],
    ['a picture', { method: 'GET', responseType: 'arraybuffer' }, 120],
    ['one that can do without', { method: 'GET', timeout: 3000 }, 3],
  ] as const)('ends in time: %s', async (_, request, seconds) => {
    const { http, service } = await start(() => 'silence');
    expect(await settled(http.request({ url: service, ...request }))).toEqual([lateAnswer, seconds]);
  });

  it('is held no longer than that by a renewal, which keeps the session', async () => {
    const { http, service, events, renewals } = await start(({ url }) => (endsIn(url, '/token') ? 'silence' : { status: 401 }));
    expect(await settled(http.get(`${service}/a`, { timeout: 8000 }))).toEqual([lateAnswer, 8]);
    // A change could wait 45 seconds, but the renewal gives up after 30, the time for all its
    // tries together.
    expect(await settled(http.post(`${service}/a`))).toEqual([lateAnswer, 30]);
    // Each try may take half of the 30 seconds, so a renewal makes two. The first call's renewal
    // runs on after the call has ended at 8 seconds, which makes four in all.
    expect(renewals()).toHaveLength(4);
    // Running out of time is reported neither as a failure nor as an end.
    expect(events).toEqual([]);
    expect(stored()).toEqual(signedIn);
  });

  it('is answered as soon as a lost network is back', async () => {
    let isLost = true;
    const { http, service } = await start((request) =>
      endsIn(request.url, '/token') && isLost ? 'silence' : acceptsOnly('access-2')(request),
    );
    const call = http.get(`${service}/a`);
    // Five seconds are less than the first try's limit, so only the network's return can begin the
    // next one.
    await jest.advanceTimersByTimeAsync(5000);
    isLost = false;
    mockReturn();
    expect((await call).status).toBe(200);
  });
});
