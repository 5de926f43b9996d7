import type { StoreAction } from './action';
import type { ActionType } from './actionTypes';
import { failed, finished, started, type KeyedFlags } from './keyedFlags';

type Change<S> = (action: StoreAction, state: S) => Partial<S>;
/** By kind: the field that takes the payload, or what gives the changed fields. */
type Changes<S> = { readonly [Kind in ActionType]?: keyof S | Change<S> };

interface KeyedKinds<S> {
  load: readonly ActionType[];
  /** What each answer changes beside its flags. */
  data: Changes<S>;
  error: readonly ActionType[];
  /** Kinds that leave the flags alone or set them in their own way. */
  other?: Changes<S>;
}

const toChange = <S>(change: keyof S | Change<S>): Change<S> =>
  typeof change === 'function' ? change : ({ payload }) => ({ [change]: payload }) as Partial<S>;

/** A slice from a table of what each kind changes. Any other kind returns the same record. */
export const tableReducer =
  <S extends object>(initial: S, changes: Changes<S>) =>
  (state: S = initial, action: StoreAction): S => {
    const change = changes[action.type as ActionType];
    return change ? { ...state, ...toChange(change)(action, state) } : state;
  };

/** The same for a slice that keeps `loading` and `error` by key. */
export const keyedReducer = <S extends KeyedFlags>(initial: S, { load, data, error, other }: KeyedKinds<S>) => {
  const flagged = (flags: typeof started, change?: keyof S | Change<S>): Change<S> => (action, state) => ({
    ...(flags(state, action) as Partial<S>),
    ...(change && toChange(change)(action, state)),
  });
  return tableReducer<S>(initial, {
    ...Object.fromEntries(load.map((kind) => [kind, flagged(started)])),
    ...Object.fromEntries(Object.entries(data).map(([kind, change]) => [kind, flagged(finished, change)])),
    ...Object.fromEntries(error.map((kind) => [kind, flagged(failed)])),
    ...other,
  });
};
