import { createHash, randomBytes } from 'node:crypto';

const codeLife = 5 * 60;
/** Seconds that an access token lasts, unless the control says otherwise. */
export const longTokenLife = 30 * 24 * 3600;

interface SignInCode {
  userId: string;
  challenge: string;
  redirectUri: string;
  expires: number;
}
interface AccessToken {
  session: string;
  userId: string;
  expires: number;
}

const newToken = () => randomBytes(24).toString('hex');

/** Sign-in codes and tokens. Each session has one refresh token at a time. */
export class Sessions {
  tokenLife = longTokenLife;
  private codes = new Map<string, SignInCode>();
  private access = new Map<string, AccessToken>();
  private refresh = new Map<string, { session: string; userId: string }>();

  constructor(private now: () => number) {}

  createCode(userId: string, challenge: string, redirectUri: string): string {
    const code = newToken();
    this.codes.set(code, { userId, challenge, redirectUri, expires: this.now() + codeLife * 1000 });
    return code;
  }

  /** Tokens for a code, or nothing when any part of it is wrong. The code is used up either way. */
  exchange(code: string, verifier: string, redirectUri: string) {
    const found = this.codes.get(code);
    this.codes.delete(code);
    const isProven = found?.challenge === createHash('sha256').update(verifier).digest('hex');
    if (!found || !isProven || found.redirectUri !== redirectUri || found.expires < this.now()) return undefined;
    return this.issue(newToken(), found.userId);
  }

  renew(refreshToken: string) {
    const found = this.refresh.get(refreshToken);
    return found && this.issue(found.session, found.userId);
  }

  userOf(accessToken: string): string | undefined {
    const found = this.access.get(accessToken);
    return found && found.expires > this.now() ? found.userId : undefined;
  }

  end(accessToken: string) {
    const session = this.access.get(accessToken)?.session;
    for (const tokens of [this.access, this.refresh]) {
      for (const [token, owner] of tokens) if (owner.session === session) tokens.delete(token);
    }
  }

  /** The next call of everybody gets a 401 and has to renew. */
  expireAccess() {
    this.access.clear();
  }

  endAll() {
    this.access.clear();
    this.refresh.clear();
  }

  private issue(session: string, userId: string) {
    for (const [token, owner] of this.refresh) if (owner.session === session) this.refresh.delete(token);
    const tokens = { access_token: newToken(), refresh_token: newToken() };
    this.access.set(tokens.access_token, { session, userId, expires: this.now() + this.tokenLife * 1000 });
    this.refresh.set(tokens.refresh_token, { session, userId });
    return tokens;
  }
}
