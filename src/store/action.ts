import type { ActionType } from './actionTypes';
import type { PayloadOf } from './payloads';
import type { MarkingImage, RosterTenure } from './types';

/** What a load asked, and what became of it, where screens ask different things about one record. */
export interface About {
  record: string;
  question: string;
  state: 'asked' | 'answered' | 'failed';
}

interface ActionFields {
  /** The entry of `loading` and `error` that the action sets. */
  key?: string;
  tenure?: RosterTenure;
  /** What became of the picture at the payload's `index`. */
  imgData?: MarkingImage;
  disable?: boolean;
  about?: About;
}

type Carrying<Payload> = undefined extends Payload ? { payload?: Payload } : { payload: Payload };

export type ActionOf<Kind extends ActionType> = { type: Kind } & Carrying<PayloadOf<Kind>> & ActionFields;

export type StoreAction =
  | { [Kind in ActionType]: ActionOf<Kind> }[ActionType]
  | ({ type: 'LOGOUT'; payload?: undefined } & ActionFields);
