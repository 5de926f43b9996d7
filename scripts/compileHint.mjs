import { changeFirstScript } from './firstScript.mjs';

/** Nearly all of the app's first script runs at the start: a browser that knows compiles it while it comes. */
export const addCompileHint = (folder) => changeFirstScript(folder, (code) => `//# allFunctionsCalledOnLoad\n${code}`);
