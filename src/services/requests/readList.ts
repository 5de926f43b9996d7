const isRecord = (value: unknown) => typeof value === 'object' && value !== null;

/** What an answer has as null is absent: defaults then apply, and no list holds a gap. */
function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(withoutNulls);
  if (!isRecord(value)) return value;
  const fields = Object.entries(value as object).filter(([, content]) => content !== null);
  return Object.fromEntries(fields.map(([field, content]) => [field, withoutNulls(content)]));
}

/** A record that a service has sent. Fails on what is none, such as a gateway's web page: that isn't an empty one. */
export function readRecord<Fields extends object>(answer: unknown): Fields {
  if (!isRecord(answer)) throw new Error('The answer is no record');
  return withoutNulls(answer) as Fields;
}

/** The entries of a list inside a record; none where a service has sent something else in its place. */
export const listIn = <Entry>(list?: readonly Entry[]): Entry[] => (Array.isArray(list) ? list.filter(Boolean) : []);

/**
 * The entries of a list that a service has sent. An odd one, which lacks a field that it can't do without, is left out
 * and never takes the rest along. Fails when there is no list: that isn't an empty one.
 */
export function readEntries<Entry>(list: unknown, ...needed: (keyof Entry)[]): Entry[] {
  if (!Array.isArray(list)) throw new Error('The answer holds no list');
  const entries = withoutNulls(list) as Entry[];
  return entries.filter((entry) => needed.every((field) => entry[field] !== undefined));
}

/** The same for the list that an answer is about: when none of its entries can be read, that isn't an empty one either. */
export function readList<Entry>(list: unknown, ...needed: (keyof Entry)[]): Entry[] {
  const entries = readEntries<Entry>(list, ...needed);
  if (entries.length === 0 && listIn(list as unknown[]).length > 0) throw new Error('The answer holds nothing readable');
  return entries;
}
