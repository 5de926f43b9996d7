import type { AxiosResponse } from 'axios';
import { crashReports } from '@/platform/crashReports';
import { http } from '@/session';
import { isWebPage } from './failure';
import { formUrl } from './formUrl';
import { mendFields } from './mendFields';

export interface Call {
  /** Names the call in performance reports. Without a name it isn't measured. */
  transaction?: string;
  method?: 'GET' | 'POST' | 'PUT' | 'DELETE';
  url: string;
  body?: unknown;
  headers?: Record<string, string>;
  /** Adds the user's client to the address. */
  hasClient?: boolean;
  clientId?: string | number | null;
  responseType?: 'json' | 'arraybuffer';
  /** In ms, for callers that can go on without an answer. The client has a limit for every call anyway. */
  timeout?: number;
  /** Leaves the answer as it came. For a record that is written back later. */
  isAsReceived?: boolean;
}

/** Sends one call through the shared client. Fails as the client does, and when something else answers than the service. */
export async function send<Answer>(call: Call): Promise<AxiosResponse<Answer>> {
  const { transaction: name, method = 'GET', url, body, hasClient = false, clientId, isAsReceived = false, ...rest } = call;
  const transaction = name ? crashReports.startTransaction(name) : undefined;
  const span = transaction?.startChild({ op: 'API Call', description: `${method} ${url.split('?')[0]}` });
  try {
    const answer = await http.request<Answer>({
      method,
      url: hasClient ? formUrl(url, clientId) : url,
      data: body,
      ...rest,
    });
    if (isWebPage(answer.data)) throw new Error('The answer is no record');
    return isAsReceived ? answer : { ...answer, data: mendFields(answer.data) };
  } finally {
    span?.finish();
    transaction?.finish();
  }
}
