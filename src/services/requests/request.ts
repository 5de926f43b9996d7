import { isCancel, type AxiosResponse } from 'axios';
import { crashReports } from '@/platform/crashReports';
import type { ActionType, AppThunk, RootState } from '@/store';
import type { Tenure } from '@/store/types';
import { failureMessage, statusOf, type FailureField } from './failure';
import { send, type Call } from './send';

export interface RequestKinds {
  load: ActionType;
  data: ActionType;
  error: ActionType;
}

export interface Request<Answer> extends Call {
  key: string;
  kinds: RequestKinds;
  /** What the slice gets of the answer; the whole body unless said. */
  toPayload?(body: Answer, state: RootState): unknown;
  /** Where the service says what went wrong, or how to make the error kind's payload. */
  failure?: FailureField | ((error: unknown) => unknown);
  /** The period that the answer is for. A question for another one doesn't overtake it. */
  tenure?: Tenure;
}

export type Outcome<Answer> = { answer: AxiosResponse<Answer> } | { error: unknown };

const newest = new Map<string, symbol>();

/**
 * The way of every call of a feature: load kind, call, then data or error kind, all under one key. An answer that a
 * newer question of the same kind and key has overtaken is dropped. The outcome tells the caller what came.
 */
export const request =
  <Answer>(options: Request<Answer>): AppThunk<Promise<Outcome<Answer>>> =>
  async (dispatch, getState) => {
    const { key, kinds, toPayload, failure = 'errorMessage', tenure, ...call } = options;
    const question = [kinds.data, key, tenure].join(' ');
    const ticket = Symbol(question);
    newest.set(question, ticket);
    const isNewest = () => newest.get(question) === ticket;

    dispatch({ type: kinds.load, payload: true, key });
    try {
      const answer = await send<Answer>(call);
      const payload = toPayload ? toPayload(answer.data, getState()) : answer.data;
      if (isNewest()) dispatch({ type: kinds.data, payload, key, tenure });
      return { answer };
    } catch (error) {
      // Cancelled because the session has ended: the next person's slices don't hear of it.
      if (isCancel(error)) return { error };
      if (statusOf(error) === undefined) console.warn(call.transaction ?? question, failureMessage(error));
      else crashReports.captureException(error, { call: call.transaction ?? question });
      const payload = typeof failure === 'function' ? failure(error) : failureMessage(error, failure);
      if (isNewest()) dispatch({ type: kinds.error, payload, key });
      return { error };
    }
  };
