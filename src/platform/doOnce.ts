/** The first call's work serves every later one. After a failure, or when the work says so, the next call starts afresh. */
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
