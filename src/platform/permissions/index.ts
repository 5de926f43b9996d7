export { permissions } from './permissions';
export type { Rationale } from './types';
