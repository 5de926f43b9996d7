/** Runs work that one tab at a time may do; the app's other tabs wait. A phone has no tabs. */
export type RunAlone = <T>(name: string, work: () => Promise<T>) => Promise<T>;
