import { CanceledError, isAxiosError, type AxiosInstance, type InternalAxiosRequestConfig } from 'axios';
import type { TokenHolder } from './tokens';

interface Wiring {
  tokens: TokenHolder;
  freshToken(refused: string): Promise<string | null>;
  isServiceAddress(url?: string): boolean;
  onNetworkError(): void;
}

/** What the session notes on a request: in which epoch it was sent, and whether it was sent again. */
type SessionRequest = InternalAxiosRequestConfig & { epoch?: number; isSentAgain?: boolean };

const endsInToken = (url = '') => url.split('/').at(-1) === 'token';

export function installInterceptors(http: AxiosInstance, wiring: Wiring): void {
  const { tokens, freshToken, isServiceAddress, onNetworkError } = wiring;
  const isOutdated = (request: SessionRequest) => request.epoch !== undefined && request.epoch !== tokens.epoch();

  http.interceptors.request.use(async (request: SessionRequest) => {
    if (!isServiceAddress(request.url)) return request;
    await tokens.loaded;
    request.epoch ??= tokens.epoch();
    const token = tokens.get()?.access_token;
    if (token && !request.headers.has('Authorization')) request.headers.set('Authorization', `Bearer ${token}`);
    return request;
  });

  /** A request of an ended session is never sent with, nor answered to, the next person. */
  const sendAgain = async (request: SessionRequest, failure: unknown) => {
    const refused = String(request.headers.get('Authorization') ?? 'Bearer ');
    const token = await freshToken(refused);
    if (!token || isOutdated(request)) throw failure;
    request.headers.set('Authorization', refused.replace(/\S*$/, () => token)); // some services want the token alone
    request.isSentAgain = true;
    return http.request(request);
  };

  http.interceptors.response.use(
    (answer) => {
      if (isOutdated(answer.config)) throw new CanceledError('The session has ended', undefined, answer.config);
      return answer;
    },
    (failure: unknown) => {
      if (!isAxiosError(failure)) throw failure;
      if (failure.message === 'Network Error') onNetworkError();
      const request = failure.config as SessionRequest | undefined;
      const canRenew =
        failure.response?.status === 401 &&
        request &&
        tokens.get() !== null &&
        !request.isSentAgain &&
        !isOutdated(request) &&
        isServiceAddress(request.url) &&
        !endsInToken(request.url);
      if (!canRenew) throw failure;
      return sendAgain(request, failure);
    },
  );
}
