import { AxiosError, CanceledError, isAxiosError, isCancel, type AxiosInstance, type InternalAxiosRequestConfig } from 'axios';
import { callLimits } from '@/platform/callLimits';
import { inTime, lateAnswer } from '@/platform/inTime';
import type { TokenHolder } from './tokens';

interface Wiring {
  tokens: TokenHolder;
  freshToken(refused: string): Promise<string | null>;
  isServiceAddress(url?: string): boolean;
  /** Tells of the session's end. */
  ending(): AbortSignal;
  /** A call got no answer. */
  onNetworkError(): void;
}

/** The session's notes on a request. A request that is sent again keeps its epoch and its time limit. */
type SessionRequest = InternalAxiosRequestConfig & { epoch?: number; endsAt?: number; isSentAgain?: boolean };

function limitOf({ method, responseType, data }: SessionRequest): number {
  if (responseType === 'arraybuffer' || data instanceof FormData) return callLimits.file;
  return method === 'get' ? callLimits.question : callLimits.change;
}

const timeLeft = ({ endsAt = 0 }: SessionRequest) => Math.max(1, Math.ceil(endsAt - performance.now()));

const endsInToken = (url = '') => url.split('/').at(-1) === 'token';

export function installInterceptors(http: AxiosInstance, wiring: Wiring): void {
  const { tokens, freshToken, isServiceAddress, ending, onNetworkError } = wiring;
  const isOutdated = (request?: SessionRequest) => request?.epoch !== undefined && request.epoch !== tokens.epoch();
  const isOver = (request?: SessionRequest) => new CanceledError('The session has ended', undefined, request);

  http.interceptors.request.use(async (request: SessionRequest) => {
    request.endsAt ??= performance.now() + (request.timeout || limitOf(request));
    if (isServiceAddress(request.url)) {
      await inTime(tokens.loaded, timeLeft(request));
      request.epoch ??= tokens.epoch();
      request.signal ??= ending(); // left open, it could hold up the next session's call to the same address
      const token = tokens.get()?.access_token;
      if (token && !request.headers.has('Authorization')) request.headers.set('Authorization', `Bearer ${token}`);
    }
    request.timeout = timeLeft(request);
    return request;
  });

  const sendAgain = async (request: SessionRequest) => {
    const refused = String(request.headers.get('Authorization') ?? 'Bearer ');
    const late = () => new AxiosError(lateAnswer, AxiosError.ETIMEDOUT, request);
    const token = await inTime(freshToken(refused), timeLeft(request), late);
    if (isOutdated(request)) throw isOver(request);
    if (!token) throw late(); // the session lasts, but nobody has renewed it
    request.headers.set('Authorization', refused.replace(/\S*$/, () => token)); // some services want the token alone
    request.isSentAgain = true;
    return http.request(request);
  };

  // Drops the answers and refusals of an ended session, so that none reaches the next person.
  http.interceptors.response.use(
    (answer) => {
      if (isOutdated(answer.config)) throw isOver(answer.config);
      return answer;
    },
    (failure: unknown) => {
      if (!isAxiosError(failure)) throw failure;
      if (!failure.response && !isCancel(failure)) onNetworkError();
      const request = failure.config as SessionRequest | undefined;
      if (isOutdated(request)) throw isOver(request);
      const canRenew =
        failure.response?.status === 401 &&
        request &&
        tokens.get() !== null &&
        !request.isSentAgain &&
        isServiceAddress(request.url) &&
        !endsInToken(request.url);
      if (!canRenew) throw failure;
      return sendAgain(request);
    },
  );
}
