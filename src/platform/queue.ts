/** Runs asynchronous work strictly one after the other, in the order of the calls. A failure stops nothing behind it. */
export function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return function inOrder<Result>(work: () => Promise<Result>): Promise<Result> {
    const result = last.then(work);
    last = result.catch(() => undefined);
    return result;
  };
}
