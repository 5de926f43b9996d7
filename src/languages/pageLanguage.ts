/** Tells a browser what the page speaks: a screen reader picks its voice by it. Phones read each text in its own. */
export const setPageLanguage = (code: string) => {
  if (typeof document !== 'undefined') document.documentElement.lang = code.replaceAll('_', '-');
};
