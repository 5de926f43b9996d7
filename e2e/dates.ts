/** Moves the dates of pages by so many milliseconds, for `addInitScript`, and leaves their timers alone. */
export const moveDates = (ahead: number) => ({
  content: `{
    const { now } = Date;
    const moved = () => now() + ${ahead};
    globalThis.Date = new Proxy(Date, {
      construct: (Real, values) => new Real(...(values.length ? values : [moved()])),
      get: (Real, name) => (name === 'now' ? moved : Real[name]),
    });
  }`,
});
