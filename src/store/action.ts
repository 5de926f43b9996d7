import type { ActionType } from './actionTypes';
import type { FeatureRecord, MarkingImage, RosterTenure } from './types';

/** What a load asked, and what became of it, where screens ask different things about one record. */
export interface About {
  record: string;
  question: string;
  state: 'asked' | 'answered' | 'failed';
}

export interface StoreAction {
  type: ActionType | 'LOGOUT';
  /** The entry of `loading` and `error` that the action sets. */
  key?: string;
  payload?: FeatureRecord;
  tenure?: RosterTenure;
  /** What became of the picture at the payload's `index`. */
  imgData?: MarkingImage;
  disable?: boolean;
  about?: About;
}
