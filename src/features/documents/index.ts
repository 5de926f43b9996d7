export { twoLineTitle } from './twoLineTitle';
export type { DocumentFolder } from './types';
