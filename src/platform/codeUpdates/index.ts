export { codeUpdates } from './codeUpdates';
export { storeUpdate } from './storeUpdate';
