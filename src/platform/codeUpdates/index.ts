export { codeUpdates } from './codeUpdates';
export { storeUpdate } from './storeUpdate';
export type { CodeUpdates, StoreUpdate } from './types';
