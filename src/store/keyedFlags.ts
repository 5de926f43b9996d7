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

interface Flagged<Payload> {
  key?: string;
  payload?: Payload;
}

/** Some load kinds carry the flag, and end with false. */
export const started = (state: KeyedFlags, { key, payload }: Flagged<unknown>) =>
  setFlags(state, key, payload !== false, false);

export const finished = (state: KeyedFlags, { key }: Flagged<unknown>) => setFlags(state, key, false, false);

/** Keeps the payload as the failure; a kind that has it elsewhere hands it on as the payload. */
export const failed = (state: KeyedFlags, { key, payload }: Flagged<Failure>) => setFlags(state, key, false, payload);
