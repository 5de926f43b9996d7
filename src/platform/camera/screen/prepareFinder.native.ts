/** A phone has its face finder with it. */
export const prepareFinder = async (): Promise<void> => undefined;
