/** A phone reads every text in the voice of its own language. */
export const setPageLanguage = (_code: string) => {};
