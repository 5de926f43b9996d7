import type { ActionOf, StoreAction } from './action';
import type { ActionType } from './actionTypes';
import { failed, finished, started, type KeyedFlags } from './keyedFlags';
import type { PayloadOf } from './payloads';

type Change<S, Kind extends ActionType> = (action: ActionOf<Kind>, state: S) => Partial<S>;
type FieldFor<S, Payload> = { [Field in keyof S]-?: Payload extends S[Field] ? Field : never }[keyof S];
/** By kind: the field that takes the payload, or what gives the changed fields. */
type Changes<S> = { readonly [Kind in ActionType]?: FieldFor<S, PayloadOf<Kind>> | Change<S, Kind> };

interface KeyedKinds<S> {
  load: readonly ActionType[];
  /** What each answer changes beside its flags. */
  data: Changes<S>;
  error: readonly ActionType[];
  /** Kinds that leave the flags alone or set them in their own way. */
  other?: Changes<S>;
}

/** A change of the table whose kind isn't known to the types any more. */
type AnyChange<S> = keyof S | ((action: StoreAction, state: S) => Partial<S>);

const applyChange = <S>(change: AnyChange<S>, action: StoreAction, state: S) =>
  typeof change === 'function' ? change(action, state) : ({ [change]: action.payload } as Partial<S>);

/** A slice from a table of what each kind changes. Any other kind returns the same record. */
export const tableReducer =
  <S extends object>(initial: S, changes: Changes<S>) =>
  (state: S = initial, action: StoreAction): S => {
    const change = changes[action.type as ActionType] as AnyChange<S> | undefined;
    return change ? { ...state, ...applyChange(change, action, state) } : state;
  };

/** The same for a slice that keeps `loading` and `error` by key. */
export const keyedReducer = <S extends KeyedFlags>(initial: S, { load, data, error, other }: KeyedKinds<S>) => {
  const flagged =
    (flags: typeof started, change?: AnyChange<S>) =>
    (action: StoreAction, state: S): Partial<S> => ({
      ...(flags(state, action) as Partial<S>),
      ...(change && applyChange(change, action, state)),
    });
  return tableReducer<S>(initial, {
    ...Object.fromEntries(load.map((kind) => [kind, flagged(started)])),
    ...Object.fromEntries(Object.entries(data).map(([kind, change]) => [kind, flagged(finished, change as AnyChange<S>)])),
    ...Object.fromEntries(error.map((kind) => [kind, flagged(failed as typeof started)])),
    ...other,
  });
};
