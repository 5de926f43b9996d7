import type { ActionType } from './actionTypes';
import type { Besides, PayloadOf } from './payloads';

/** What a load asked, and what became of it, where screens ask different things about one record. */
export interface About {
  record: string;
  question: string;
  state: 'asked' | 'answered' | 'failed';
}

interface ActionFields {
  /** The entry of `loading` and `error` that the action sets. */
  key?: string;
  about?: About;
}

type Carrying<Payload> = undefined extends Payload ? { payload?: Payload } : { payload: Payload };

export type ActionOf<Kind extends ActionType> = { type: Kind } & Carrying<PayloadOf<Kind>> &
  (Kind extends keyof Besides ? Besides[Kind] : unknown) &
  ActionFields;

export type StoreAction =
  | { [Kind in ActionType]: ActionOf<Kind> }[ActionType]
  | ({ type: 'LOGOUT'; payload?: undefined } & ActionFields);
