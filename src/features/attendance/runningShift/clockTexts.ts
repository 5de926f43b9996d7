import { convertSecondToHourAndMinutesAndSeconds } from '@/services/formatters';

/** Milliseconds as "HH:mm:ss". */
const clockOf = (milliseconds: number) => convertSecondToHourAndMinutesAndSeconds(milliseconds / 1000);

/** Clocks are ahead by a second, which is over by the time that it is read. */
const second = 1000;

export const elapsedClock = (milliseconds: number) => clockOf(milliseconds + second);

/** What is left of a time, down to nothing. */
export const remainingClock = (total: number, milliseconds: number) =>
  clockOf(Math.max(0, total - milliseconds - second));

const waitBeforeEnd = 120_000;

/** A shift can't be ended in its first two minutes: how long that takes yet, as "mm:ss"; undefined when it can. */
export const countdownToEnd = (milliseconds: number): string | undefined =>
  milliseconds > waitBeforeEnd - second ? undefined : remainingClock(waitBeforeEnd, milliseconds).slice(3);
