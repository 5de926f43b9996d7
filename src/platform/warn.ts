/** Notes a failure for developers. Only its message: the error of a call holds the token and whatever was sent. */
export const warn = (what: string, error: unknown) => console.warn(what, error instanceof Error ? error.message : String(error));
