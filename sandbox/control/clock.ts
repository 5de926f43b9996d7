/** The services' time: runs on from its start and can be moved. */
export class Clock {
  private shifted = 0;
  private readonly ahead: number;

  constructor(start?: Date) {
    this.ahead = start ? start.getTime() - Date.now() : 0;
  }

  now = () => Date.now() + this.ahead + this.shifted;

  get shift() {
    return this.shifted;
  }

  /** Moves the time by so many milliseconds against its start; 0 puts it back. */
  shiftTo(milliseconds: number) {
    this.shifted = milliseconds;
  }

  set(time: Date | string) {
    this.shifted += new Date(time).getTime() - this.now();
  }
}
