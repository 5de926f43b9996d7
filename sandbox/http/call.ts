/*
 * Gives the services a request in a handy form. The body is read to its end first and handed to
 * the constructor, so its parsers can run at any time and more than once. They throw a `Refusal`
 * with 400 when the body is not what the service expects.
 */
import type { IncomingMessage } from 'node:http';
import { readForm, type Form } from './form';
import { Refusal } from './reply';

/** One request as the services see it. */
export class Call {
  readonly method: string;
  /** Path and query. */
  readonly address: string;
  readonly path: string;
  readonly query: URLSearchParams;
  readonly headers: IncomingMessage['headers'];
  /**
   * Empty until the router has matched the path; the services find the decoded parts of the path
   * here.
   */
  params: Record<string, string> = {};

  constructor(
    request: IncomingMessage,
    readonly body: Buffer,
  ) {
    // The request carries only path and query, and `URL` needs a base to parse them. The host is
    // never used.
    const url = new URL(request.url ?? '/', 'http://sandbox');
    this.method = request.method ?? 'GET';
    this.address = url.pathname + url.search;
    this.path = url.pathname;
    this.query = url.searchParams;
    this.headers = request.headers;
  }

  /** The JSON body; an empty one is an empty record. */
  json<T>(): T {
    if (!this.body.length) return {} as T;
    try {
      return JSON.parse(this.body.toString('utf8')) as T;
    } catch {
      throw new Refusal(400, 'The body is not JSON');
    }
  }

  form(): Form {
    const form = readForm(this.body, this.headers['content-type']);
    if (!form) throw new Refusal(400, 'The body is not a form');
    return form;
  }

  /** The page asked for, counted from 1. */
  page<T>(list: T[], size = Number(this.query.get('pageSize') ?? 10)): T[] {
    // Page 3 with a size of 10 gives the items 20 to 29. Pages below 1 count as the first, and a
    // page past the end is empty.
    const page = Math.max(1, Number(this.query.get('pageNumber') ?? 1));
    return list.slice((page - 1) * size, page * size);
  }
}

export async function readBody(request: IncomingMessage): Promise<Buffer> {
  const chunks: Buffer[] = [];
  for await (const chunk of request) chunks.push(chunk as Buffer);
  return Buffer.concat(chunks);
}
