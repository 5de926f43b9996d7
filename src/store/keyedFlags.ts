import type { StoreAction } from './action';
import type { Failure } from './payloads';

/** Each request's flags under its key; a missing key reads as false. */
export interface KeyedFlags {
  loading: Record<string, boolean | undefined>;
  error: Record<string, Failure>;
}

export const noFlags: KeyedFlags = { loading: {}, error: {} };

const setFlags = ({ loading, error }: KeyedFlags, key: string | undefined, isLoading: boolean, failure: Failure) =>
  key === undefined
    ? { loading, error }
    : { loading: { ...loading, [key]: isLoading }, error: { ...error, [key]: failure } };

/** Some load kinds carry the flag, and end with false. */
export const started = (state: KeyedFlags, { key, payload }: StoreAction) =>
  setFlags(state, key, payload !== false, false);

export const finished = (state: KeyedFlags, { key }: StoreAction) => setFlags(state, key, false, false);

/** Keeps the payload as the failure; a kind that has it elsewhere hands it on as the payload. */
export const failed = (state: KeyedFlags, { key, payload }: StoreAction) => setFlags(state, key, false, payload);
