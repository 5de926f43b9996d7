const secretKey = /authorization|cookie|token|secret|password|query/i;

/** An address without what follows its path: queries hold codes, tokens and ids of people. */
const withoutQueries = (text: string) => text.replace(/(\/[^\s?#"']*)[?#][^\s"']*/g, '$1');

const isPlain = (value: object) => [Object.prototype, Array.prototype, null].includes(Object.getPrototypeOf(value));

/** A copy of a report that holds neither queries of addresses nor anything kept under a secret's name. */
export function clean<T>(value: T, depth = 12): T {
  if (typeof value === 'string') return withoutQueries(value) as T;
  if (typeof value !== 'object' || value === null || !isPlain(value) || depth === 0) return value;
  if (Array.isArray(value)) return value.map((item) => clean(item, depth - 1)) as T;
  const kept = Object.entries(value).filter(([key]) => !secretKey.test(key));
  return Object.fromEntries(kept.map(([key, item]) => [key, clean(item, depth - 1)])) as T;
}
