/** Tells the browser what the page speaks: a screen reader picks its voice by it. */
export const setPageLanguage = (code: string) => {
  document.documentElement.lang = code.replaceAll('_', '-');
};
