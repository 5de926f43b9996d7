import type { ActionType } from './actionTypes';
import type { FeatureRecord, MarkingImage, Tenure } from './types';

export interface StoreAction {
  type: ActionType | 'LOGOUT';
  /** The entry of `loading` and `error` that the action sets. */
  key?: string;
  payload?: FeatureRecord;
  tenure?: Tenure;
  /** What became of the picture at the payload's `index`. */
  imgData?: MarkingImage;
  disable?: boolean;
}
