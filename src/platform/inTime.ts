/** The message of what wasn't answered in time: the kit has words for it. */
export const lateAnswer = 'No answer in time';

/** Fails when the work takes longer. The work itself goes on, but its result is dropped. */
export function inTime<Result>(work: Promise<Result>, timeout: number, lateness = () => new Error(lateAnswer)): Promise<Result> {
  let timer: ReturnType<typeof setTimeout>;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(lateness()), timeout);
  });
  return Promise.race([work, late]).finally(() => clearTimeout(timer));
}
