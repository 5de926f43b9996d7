/**
 * Does the work at the first call, and gives its result to every later one. After a failure, or after `forget`, the
 * next call does it again.
 */
export function doOnce<Result>(work: (forget: () => void) => Promise<Result>): () => Promise<Result> {
  let done: Promise<Result> | undefined;
  const forget = () => {
    done = undefined;
  };
  return () =>
    (done ??= work(forget).catch((error) => {
      forget();
      throw error;
    }));
}
