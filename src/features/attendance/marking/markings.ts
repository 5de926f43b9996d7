import { createObservable } from '@/session/observable';

const underWay = createObservable(0);
let begun = 0;
let last: Promise<unknown> = Promise.resolve();

/** Follows a marking for oneself until the phone has noted what it made of the shift, whichever screen sends it. */
export function followMarking<Result>(marking: Promise<Result>): Promise<Result> {
  begun += 1;
  underWay.set(underWay.get() + 1);
  const end = () => underWay.set(underWay.get() - 1);
  last = Promise.all([last, marking.then(end, end)]);
  return marking;
}

/** Whether one is on its way. */
export const isMarking = { get: () => underWay.get() > 0, subscribe: underWay.subscribe };

/** Settles when those on their way have been noted. */
export const whenMarked = async (): Promise<void> => void (await last);

/** For a question to the service: tells at its answer whether that can know of every marking. */
export function watchMarkings(): () => boolean {
  const [before, wasMarking] = [begun, isMarking.get()];
  return () => !wasMarking && before === begun;
}
