/**
 * How long each kind of call may take, in ms. A weak network loses answers without telling, and a phone's own network
 * layer waits for ever: no call is without one.
 */
export const callLimits = {
  question: 30_000,
  /** Also a list that is asked for with filters. */
  change: 45_000,
  /** Pictures and documents, sent or fetched. */
  file: 2 * 60_000,
  signIn: 20_000,
  /** One try of several. */
  renewal: 15_000,
};
