import axios, { AxiosError, CanceledError, type AxiosAdapter, type InternalAxiosRequestConfig } from 'axios';
import { lateAnswer } from '@/platform/inTime';
import { makeApiRetry } from './apiRetry';
import { installInterceptors } from './interceptors';
import { createRenewal } from './renewal';
import { isServiceAddress } from './serviceAddresses';
import { createTokenHolder, type Tokens } from './tokens';

const service = 'https://api.example/tavrel';
const tokenEndpoint = 'https://sign-in.example/token';
const first: Tokens = { access_token: 'access-1', refresh_token: 'refresh-1' };

type Reply = { status: number; data?: unknown } | 'no answer' | 'silence';

const storeOf = (tokens: Tokens) => new Map<string, string>(Object.entries({ session_id: 'first', ...tokens }));

/** A session on a store in memory, with a service that answers as the test says. Tabs share the store. */
async function signedIn(
  answer: (request: InternalAxiosRequestConfig) => Reply | Promise<Reply>,
  items = storeOf(first),
) {
  const tokens = createTokenHolder({
    getItem: async (key) => items.get(key) ?? null,
    setItem: async (key, value) => void items.set(key, value),
    removeItem: async (key) => void items.delete(key),
    multiRemove: async (keys) => keys.forEach((key) => items.delete(key)),
    clear: async () => items.clear(),
  });
  const sent: { url: string; bearer: unknown }[] = [];
  const adapter: AxiosAdapter = async (request) => {
    sent.push({ url: request.url ?? '', bearer: request.headers.get('Authorization') });
    const reply = await answer(request);
    if (reply === 'silence')
      return new Promise((_, reject) => {
        setTimeout(() => reject(new AxiosError(lateAnswer, 'ECONNABORTED', request)), request.timeout);
        request.signal?.addEventListener?.('abort', () => reject(new CanceledError('aborted', request)));
      });
    if (reply === 'no answer') throw new AxiosError('Network Error', 'ERR_NETWORK', request);
    const response = { ...reply, data: reply.data, statusText: '', headers: {}, config: request };
    if (reply.status >= 300) throw new AxiosError('refused', 'ERR', request, null, response);
    return response;
  };
  const http = axios.create({ adapter });
  const events: string[] = [];
  let returnToNetwork = () => undefined as void;
  const freshToken = createRenewal({
    tokens,
    apiRetry: makeApiRetry(http, (listener) => {
      returnToNetwork = listener;
      return () => undefined;
    }),
    endpoint: tokenEndpoint,
    headers: { Authorization: 'Basic app' },
    mayAsk: () => !events.includes('exhausted'),
    onRenewed: () => events.push('renewed'),
    onRefused: async () => {
      events.push('refused');
      await tokens.drop();
    },
    onExhausted: () => events.push('exhausted'),
  });
  installInterceptors(http, {
    tokens,
    freshToken,
    isServiceAddress: (url) => isServiceAddress(url, [service]),
    onNetworkError: () => events.push('network error'),
  });
  await tokens.load();
  return { http, tokens, items, sent, events, returnToNetwork: () => returnToNetwork(), renewals: () => sent.filter(({ url }) => url === tokenEndpoint) };
}

const renewed = { access_token: 'access-2', refresh_token: 'refresh-2' };
const acceptsOnly =
  (token: string, renewal: Reply = { status: 200, data: renewed }) =>
  (request: InternalAxiosRequestConfig): Reply => {
    if (request.url === tokenEndpoint) return renewal;
    return request.headers.get('Authorization') === `Bearer ${token}` ? { status: 200, data: request.url } : { status: 401 };
  };

describe('a session', () => {
  it('renews once for eight refused calls and answers them all, the one that asked last', async () => {
    const { http, sent, renewals, items, events } = await signedIn(acceptsOnly('access-2'));
    const paths = Array.from({ length: 8 }, (_, index) => `${service}/${index}`);
    const answers = await Promise.all(paths.map((path) => http.get(path)));
    expect(answers.map(({ data }) => data)).toEqual(paths);
    expect(renewals()).toHaveLength(1);
    expect(sent.slice(-8).map(({ url }) => url)).toEqual([...paths.slice(1), paths[0]]);
    expect(items).toEqual(storeOf(renewed));
    expect(events).toEqual(['renewed']);
  });

  it('sends a renewed token in the form of the refused one', async () => {
    const { http, sent } = await signedIn(acceptsOnly('none'));
    await http.get(`${service}/face`, { headers: { Authorization: 'access-1' } }).catch(() => undefined);
    expect(sent.at(-1)?.bearer).toBe('access-2');
  });

  it('takes a second refusal as the answer', async () => {
    const { http, sent } = await signedIn(acceptsOnly('another'));
    await expect(http.get(`${service}/a`)).rejects.toMatchObject({ response: { status: 401 } });
    expect(sent.map(({ url }) => url)).toEqual([`${service}/a`, tokenEndpoint, `${service}/a`]);
  });

  it.each([
    ['is refused', { status: 401 }, 'refused', 1, 0],
    ['gets no answer', 'no answer', 'exhausted', 20, 3],
  ] as const)('fails the waiting calls when the renewal %s', async (_, renewal, event, posts, left) => {
    const { http, events, renewals, items } = await signedIn(acceptsOnly('none', renewal));
    const outcomes = await Promise.allSettled([http.get(`${service}/a`), http.get(`${service}/b`)]);
    expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'rejected']);
    expect(events.filter((name) => name !== 'network error')).toEqual([event]);
    expect(renewals()).toHaveLength(posts);
    expect(items.size).toBe(left);
  });

  it('never writes back tokens that arrive after the session has ended', async () => {
    let answerRenewal: (reply: Reply) => void = () => undefined;
    const { http, tokens, items } = await signedIn((request) =>
      request.url === tokenEndpoint ? new Promise((resolve) => (answerRenewal = resolve)) : { status: 401 },
    );
    const call = http.get(`${service}/a`).catch(() => 'failed');
    await new Promise(process.nextTick);
    await new Promise(setImmediate);
    await tokens.drop();
    answerRenewal({ status: 200, data: renewed });
    expect(await call).toBe('failed');
    expect(tokens.get()).toBeNull();
    expect(items.size).toBe(0);
  });

  it.each([{ status: 200, data: 'private' }, { status: 401 }])(
    "keeps a call of the last person from the next one's token and screens: $status",
    async (reply) => {
      let answer: (reply: Reply) => void = () => undefined;
      const { http, tokens, sent } = await signedIn(() => new Promise((resolve) => (answer = resolve)));
      const call = http.get(`${service}/mine`);
      await new Promise(setImmediate);
      await tokens.drop();
      await tokens.begin({ access_token: 'next', refresh_token: 'next' }, tokens.epoch());
      answer(reply);
      await expect(call).rejects.toThrow();
      expect(sent).toHaveLength(1);
    },
  );

  it('takes up what another tab has renewed, also when it learns of it late', async () => {
    const items = storeOf(first);
    const one = await signedIn(acceptsOnly('access-2'), items);
    const two = await signedIn(acceptsOnly('access-2'), items);
    const lateItems = storeOf(first);
    const late = await signedIn((request) => {
      if (request.url !== tokenEndpoint) return acceptsOnly('access-2')(request);
      storeOf(renewed).forEach((value, key) => lateItems.set(key, value));
      return { status: 401 };
    }, lateItems);
    for (const { http } of [one, two, late]) expect((await http.get(`${service}/a`)).status).toBe(200);
    expect([one, two, late].map(({ renewals }) => renewals().length)).toEqual([1, 0, 1]);
    expect(late.events).toEqual(['renewed']);
  });

  it.each([{ status: 200, data: renewed }, { status: 401 }])(
    'leaves the session alone that another tab has begun during a renewal: $status',
    async (reply) => {
      const items = storeOf(first);
      const next = new Map([...storeOf({ access_token: 'next', refresh_token: 'next' }), ['session_id', 'second']]);
      const { http, tokens } = await signedIn((request) => {
        if (request.url === tokenEndpoint) next.forEach((value, key) => items.set(key, value));
        return request.url === tokenEndpoint ? reply : { status: 401 };
      }, items);
      await expect(http.get(`${service}/a`)).rejects.toThrow();
      expect(items).toEqual(next);
      expect(await tokens.follow()).toBe('replaced');
    },
  );

  it.each([
    [`${service}/a`, 'Bearer access-1'],
    [`${service}?a=1`, 'Bearer access-1'],
    [`${service}.evil.example/a`, undefined],
    ['https://files.example/signed', undefined],
  ])('shows the token to its own services alone: %s', async (url, bearer) => {
    const { http, sent } = await signedIn(() => ({ status: 200 }));
    await http.get(url);
    expect(sent[0]?.bearer).toEqual(bearer);
  });

  it('leaves a header of the caller alone', async () => {
    const { http, sent } = await signedIn(() => ({ status: 200 }));
    await http.get(`${service}/picture`, { headers: { Authorization: 'access-1' } });
    expect(sent[0]?.bearer).toBe('access-1');
  });

  describe('with a network that loses answers', () => {
    beforeEach(() => jest.useFakeTimers({ doNotFake: ['nextTick', 'queueMicrotask', 'setImmediate'] }));
    afterEach(() => jest.useRealTimers());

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

    it.each([
      ['a question', { method: 'GET' }, 30],
      ['a change', { method: 'POST', data: {} }, 45],
      ['a form', { method: 'POST', data: new FormData() }, 120],
      ['a picture', { method: 'GET', responseType: 'arraybuffer' }, 120],
      ['a call that can do without', { method: 'GET', timeout: 3000 }, 3],
    ] as const)('ends %s in time', async (_, call, seconds) => {
      const { http, events } = await signedIn(() => 'silence');
      expect(await settled(http.request({ url: service, ...call }))).toEqual([lateAnswer, seconds]);
      expect(events).toEqual(['network error']);
    });

    it('holds nobody longer than that for a renewal, and keeps the session', async () => {
      const { http, tokens, events, renewals } = await signedIn(({ url }) => (url === tokenEndpoint ? 'silence' : { status: 401 }));
      expect(await settled(http.get(`${service}/a`, { timeout: 8000 }))).toEqual([lateAnswer, 8]);
      expect(await settled(http.post(`${service}/a`))).toEqual([lateAnswer, 30]);
      expect(renewals()).toHaveLength(4);
      expect(events).not.toContain('exhausted');
      expect(tokens.get()).toEqual(first);
    });

    it('renews at once when a lost network is back', async () => {
      let isLost = true;
      const { http, returnToNetwork } = await signedIn((request) =>
        request.url === tokenEndpoint && isLost ? 'silence' : acceptsOnly('access-2')(request),
      );
      const call = http.get(`${service}/a`);
      await jest.advanceTimersByTimeAsync(5000);
      isLost = false;
      returnToNetwork();
      expect((await call).status).toBe(200);
    });
  });
});
