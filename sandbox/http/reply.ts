/**
 * Holds what goes back to a caller, as a status, a body and headers, with helpers for JSON, pages
 * and pictures. A service can throw a `Refusal` from any depth, and it is turned into a JSON
 * reply.
 */
export class Reply {
  constructor(
    readonly status: number,
    readonly body: Buffer | string = '',
    readonly headers: Record<string, string> = {},
  ) {}
}

/** Thrown by a service to refuse a call; the apps read either field. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
    readonly details: Record<string, unknown> = {},
  ) {
    super(message);
  }

  toReply() {
    // The details come last, so they may replace either message.
    return json({ errorMessage: this.message, message: this.message, ...this.details }, this.status);
  }
}

/**
 * An undefined value has no JSON, so the reply gets its default, an empty body.
 */
export const json = (value: unknown, status = 200) =>
  new Reply(status, JSON.stringify(value), { 'Content-Type': 'application/json; charset=utf-8' });

export const html = (page: string, status = 200, headers: Record<string, string> = {}) =>
  new Reply(status, page, { 'Content-Type': 'text/html; charset=utf-8', 'Cache-Control': 'no-store', ...headers });

/**
 * A `maxAge` of 0 lets browsers keep the picture but makes them ask again before each use.
 */
export const picture = (bytes: Buffer | string, type = 'image/jpeg', maxAge = 0) =>
  new Reply(200, bytes, { 'Content-Type': type, 'Cache-Control': maxAge ? `max-age=${maxAge}` : 'no-cache' });

