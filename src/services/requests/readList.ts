export const isRecord = (value: unknown): value is Record<string, unknown> => typeof value === 'object' && value !== null;

/** Takes every null out of an answer, so that defaults apply and lists have no gaps. */
function withoutNulls(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter((entry) => entry !== null).map(withoutNulls);
  if (!isRecord(value)) return value;
  const fields = Object.entries(value).filter(([, content]) => content !== null);
  return Object.fromEntries(fields.map(([field, content]) => [field, withoutNulls(content)]));
}

/**
 * Reads a record that a service has sent. Fails when the answer is none, such as a gateway's web page, which mustn't
 * pass for an empty record.
 */
export function readRecord<Fields extends object>(answer: unknown): Fields {
  if (!isRecord(answer)) throw new Error('The answer is no record');
  return withoutNulls(answer) as Fields;
}

/** The entries of a list inside a record. Anything else in its place counts as an empty list. */
export const listIn = <Entry>(list?: readonly Entry[]): Entry[] => (Array.isArray(list) ? list.filter(Boolean) : []);

/**
 * Reads a list that a service has sent, without the entries that lack a needed field. Fails when the answer is no list,
 * which mustn't pass for an empty one.
 */
export function readEntries<Entry>(list: unknown, ...needed: (keyof Entry)[]): Entry[] {
  if (!Array.isArray(list)) throw new Error('The answer holds no list');
  const entries = withoutNulls(list) as Entry[];
  return entries.filter((entry) => needed.every((field) => entry[field] !== undefined));
}

/** The same for the list that an answer consists of. It also fails when the list has entries and none can be read. */
export function readList<Entry>(list: unknown, ...needed: (keyof Entry)[]): Entry[] {
  const entries = readEntries<Entry>(list, ...needed);
  if (entries.length === 0 && listIn(list as unknown[]).length > 0) throw new Error('The answer holds nothing readable');
  return entries;
}
