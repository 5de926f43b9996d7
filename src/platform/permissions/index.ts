export { permissions } from './permissions';
export type { Permission, Permissions, Rationale } from './types';
